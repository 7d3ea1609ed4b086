import type {Ref} from 'react'
import {TextInput, type TextInputProps} from 'react-native'
import {resolveStyle} from '../style/resolveStyle'
import type {TextStyleProps} from '../style/styleProps'
import {textVariants} from '../theme/textVariants'

export interface TextBoxProps extends TextStyleProps, Omit<TextInputProps, keyof TextStyleProps> {
  ref?: Ref<TextInput>
}

/** The platform's text field with the kit's style properties. */
export const TextBox = ({variant, style, ...props}: TextBoxProps) => {
  const own = resolveStyle(props, variant && textVariants[variant])
  return <TextInput allowFontScaling={false} {...own.rest} style={[own.style, style]} />
}
