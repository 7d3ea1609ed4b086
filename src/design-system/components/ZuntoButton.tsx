import type {ReactElement} from 'react'
import {StyleSheet, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'
import {Box} from './Box'
import {Image, type PictureSource} from './Image'
import {
  buttonStyles,
  setOldButtonContainerStyle,
  setOldButtonTextStyle,
  type ButtonTheme,
} from './legacyButtonStyles'
import {Spinner} from './Spinner'
import {StyledText} from './Text'
import {TouchableBox, type TouchableBoxProps} from './TouchableBox'
import {useLoadingCycle} from './useLoadingCycle'

export interface ZuntoButtonProps extends Omit<TouchableBoxProps, 'children' | 'style' | 'card'> {
  label: string
  theme?: ButtonTheme
  /** The action runs: the spinner takes the label's place and presses are ignored until its ending has played. */
  isLoading?: boolean
  isFailed?: boolean
  onLoadingFinish?: () => void
  iconComponent?: ReactElement
  icon?: PictureSource
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** The application's main button. */
export const ZuntoButton = ({
  label,
  theme = 'primary',
  disabled = false,
  isLoading = false,
  isFailed = false,
  onLoadingFinish,
  iconComponent,
  icon,
  style,
  labelStyle,
  ...press
}: ZuntoButtonProps) => {
  const {isBusy, finish} = useLoadingCycle(isLoading, onLoadingFinish)
  const isDisabled = !!disabled
  // What its own success has disabled keeps its colours until that has been shown.
  const isGrey = isDisabled && !isBusy
  return (
    <TouchableBox
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{disabled: isDisabled, busy: isBusy}}
      aria-busy={isBusy}
      activeOpacity={isDisabled ? 1 : 0.2}
      {...press}
      disabled={isDisabled || isBusy}
      style={setOldButtonContainerStyle({theme, disabled: isGrey, propStyle: style})}
    >
      <Box style={buttonStyles.innerContainer}>
        {isBusy ? (
          <Spinner isLoading={isLoading} isFailed={isFailed} variant={theme} onLoadingFinish={finish} />
        ) : (
          <StyledText
            style={[buttonStyles.label, setOldButtonTextStyle({theme, disabled: isGrey}), labelStyle]}
          >
            {label}
          </StyledText>
        )}
        {iconComponent ? <Box style={buttonStyles.icon}>{iconComponent}</Box> : null}
        {icon && !iconComponent ? <Image source={icon} style={[buttonStyles.icon, styles.picture]} /> : null}
      </Box>
    </TouchableBox>
  )
}

const styles = StyleSheet.create({picture: {width: 24, height: 24}})
