import {Children} from 'react'
import {Text, type TextProps} from './Text'

/** What a control holds: a text, also one of several pieces, is its label; elements are drawn as they are. */
export const Label = ({children, ...text}: TextProps) => {
  const hasLooseText = Children.toArray(children).some((child) => typeof child !== 'object')
  return hasLooseText ? <Text {...text}>{children}</Text> : children
}
