/*
 * Hands `weight` to the text box as its face, regular by default; a `fontFamily` given directly
 * overrides it.
 */
import {TextBox, type TextBoxProps} from '@/design-system/components/TextBox'
import type {FontFace} from '@/design-system/theme/fonts'

export interface InputProps extends TextBoxProps {
  weight?: FontFace
}

/** The older kit's single-line text field. */
export const Input = ({weight = 'regular', ...props}: InputProps) => (
  <TextBox fontFamily={weight} {...props} />
)
