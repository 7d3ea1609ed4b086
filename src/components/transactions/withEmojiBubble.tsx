import type {ComponentType} from 'react'
import {useEmojiBubble, type EmojiBubble} from '@/overlays/emoji-bubble/EmojiBubbleContext'

/** Gives a component the means to ask for an emoji. */
export const withEmojiBubble = <Props extends EmojiBubble>(Component: ComponentType<Props>) => {
  const WithEmojiBubble = (props: Omit<Props, keyof EmojiBubble>) => {
    const bubble = useEmojiBubble()
    return <Component {...(props as Props)} {...bubble} />
  }
  return WithEmojiBubble
}
