/*
 * Turns content into a Text of one style each; since every function takes and returns drawable
 * content, several marks can be nested around one piece.
 */
import type {ReactElement, ReactNode} from 'react'
import {Text} from '@/design-system/components/Text'

type TextStyle = (content: ReactNode) => ReactElement

export type TextStyles = Record<'NORMAL' | 'BOLD' | 'ITALIC' | 'UNDERLINE' | 'CODE', TextStyle>

export const textStyles: TextStyles = {
  NORMAL: (content) => <Text variant="body1-book">{content}</Text>,
  BOLD: (content) => <Text variant="body1-bold">{content}</Text>,
  ITALIC: (content) => <Text fontStyle="italic">{content}</Text>,
  UNDERLINE: (content) => <Text textDecoration="underline">{content}</Text>,
  // Passes no style props of its own.
  CODE: (content) => <Text>{content}</Text>,
}
