import {isValidElement, type ReactNode, useEffect, useId} from 'react'
import {Platform, View, type ViewProps} from 'react-native'
import {say} from '@/platform/speech'

/** The texts inside an element, for a screen reader. Texts that its components add themselves are not seen. */
export const textOf = (node: ReactNode): string => {
  if (typeof node === 'string' || typeof node === 'number') return String(node)
  if (Array.isArray(node)) return node.map(textOf).filter(Boolean).join(' ')
  return isValidElement<{children?: ReactNode}>(node) ? textOf(node.props.children) : ''
}

type LiveRegionProps = ViewProps & {
  /** What an iPhone reads out: it knows no live regions. */
  announcement?: ReactNode
}

/** What appears inside is read out by a screen reader. It stays mounted while it is empty. */
export const LiveRegion = ({announcement, ...props}: LiveRegionProps) => {
  const text = textOf(announcement)
  useEffect(() => {
    if (Platform.OS === 'ios' && text) say(text)
  }, [text])
  // Android leaves out a view that only holds others, and with it that it is live.
  return <View aria-live="polite" collapsable={false} pointerEvents="box-none" {...props} />
}

/** Tells what is wrong with a field: the `region` when it appears, and the `field` again with its name. */
export const useSpokenError = (error?: string) => {
  const id = useId()
  return {
    region: {nativeID: id, announcement: error},
    field: {
      'aria-invalid': !!error,
      'aria-describedby': error ? id : undefined,
      // A phone knows neither.
      accessibilityHint: error,
    },
  }
}

/** What ties a field to the words that say what is wrong with it. */
export type SpokenError = ReturnType<typeof useSpokenError>['field']
