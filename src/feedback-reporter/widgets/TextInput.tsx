/*
 * Draws a labelled text field with its error message beneath. The error alone decides the danger
 * colours of label, border and placeholder, and it also feeds useSpokenError, whose two results go
 * to the field and to the live region around the message.
 */
import {TextInput as Input, View, type TextInputProps as InputProps} from 'react-native'
import {LiveRegion, useSpokenError} from '@/design-system/components/LiveRegion'
import {useTheme} from '../theme/ThemeProvider'
import {Typography} from './Typography'

export interface TextInputProps extends InputProps {
  label?: string
  error?: string
  /** The field is only marked; its message shows elsewhere. */
  hideErrorMessage?: boolean
}

/**
 * The remaining props are spread after the defaults, so a caller can replace the accessibility
 * label, the placeholder colour or what useSpokenError gave the field. The style is merged
 * instead, with the caller's last.
 */
export const TextInput = ({label, error, hideErrorMessage = false, style, ...input}: TextInputProps) => {
  const {colors, textVariants} = useTheme()
  // An empty string counts as no error.
  const hasError = !!error
  const spoken = useSpokenError(error)
  // The live region is drawn even when there is no message; only its content comes and goes.
  return (
    <View style={{marginHorizontal: 8, marginVertical: 4}}>
      {label && (
        <Typography variant="caption" mb={2} hasError={hasError}>
          {label}
        </Typography>
      )}
      <Input
        allowFontScaling={false}
        accessibilityLabel={label}
        {...spoken.field}
        placeholderTextColor={hasError ? colors.brandDanger : colors.brandMuted}
        {...input}
        style={[
          {
            minHeight: 44,
            paddingHorizontal: 12,
            paddingVertical: 8,
            borderWidth: 1,
            borderRadius: 4,
            borderColor: hasError ? colors.brandDanger : colors.brandSecondary,
            outlineColor: colors.brandSecondary,
            backgroundColor: colors.brandPrimary,
            color: colors.brandSecondary,
            fontSize: textVariants.body1.fontSize,
          },
          style,
        ]}
      />
      <LiveRegion {...spoken.region}>
        {hasError && !hideErrorMessage && (
          <Typography variant="body2" hasError mb={0}>
            {error}
          </Typography>
        )}
      </LiveRegion>
    </View>
  )
}
