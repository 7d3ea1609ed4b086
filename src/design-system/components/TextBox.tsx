import type {Ref} from 'react'
import {StyleSheet, TextInput, type TextInputProps} from 'react-native'
import {resolveStyle} from '../style/resolveStyle'
import type {TextStyleProps} from '../style/styleProps'
import {colors} from '../theme/colors'
import {fontFaces} from '../theme/fonts'
import {textVariants} from '../theme/textVariants'

export interface TextBoxProps extends TextStyleProps, Omit<TextInputProps, keyof TextStyleProps> {
  ref?: Ref<TextInput>
}

/** The platform's text field with the kit's style properties. */
export const TextBox = ({variant, style, ...props}: TextBoxProps) => {
  const own = resolveStyle(props, variant ? textVariants[variant] : styles.plain)
  return (
    <TextInput
      allowFontScaling={false}
      // A browser would write it like what has been typed.
      placeholderTextColor={colors.darkGrey}
      {...own.rest}
      style={[own.style, style]}
    />
  )
}

const styles = StyleSheet.create({plain: {fontFamily: fontFaces.regular}})
