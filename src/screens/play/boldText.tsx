import type {TextStyles} from './rich-text/textStyles'
import {Text, type TextProps} from '@/design-system/components/Text'

/** For a text that is bold throughout: what its authors made bold stands out in italics. */
export const boldText = (look: TextProps): Partial<TextStyles> => ({
  NORMAL: (content) => <Text {...look}>{content}</Text>,
  BOLD: (content) => <Text fontStyle="italic">{content}</Text>,
})
