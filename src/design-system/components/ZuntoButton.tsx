/*
 * Draws a labelled button in one of two themes, on top of the pressable box. While an action runs
 * and until its ending has played, a spinner stands where the label was and presses are ignored.
 * Two questions are kept apart throughout: whether the button can be pressed, and whether it looks
 * grey.
 */
import {StyleSheet, type StyleProp, type ViewStyle, type TextStyle} from 'react-native'
import type {ReactElement} from 'react'
import {baseTheme} from '../theme/baseTheme'
import {colors} from '../theme/colors'
import {fontFaces} from '../theme/fonts'
import {Box} from './Box'
import {Image, type PictureSource} from './Image'
import {Spinner} from './Spinner'
import {StyledText} from './Text'
import {TouchableBox, type TouchableBoxProps} from './TouchableBox'
import {useLoadingCycle} from './useLoadingCycle'

/**
 * Passed on to the spinner as its variant as well, so each name here must also be one there.
 */
type ButtonTheme = 'primary' | 'secondary'

const base = baseTheme.colors

/**
 * A radius of 24 on a height of 48 makes round ends. Each theme has a border, if only in the
 * colour of its fill, so that all are of one size. The label may shrink, so a long one wraps
 * instead of pushing an icon out.
 */
const styles = StyleSheet.create({
  container: {display: 'flex', alignSelf: 'stretch', minHeight: 48, borderWidth: 2, borderRadius: 24},
  innerContainer: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  icon: {marginRight: 5},
  picture: {width: 24, height: 24},
  label: {fontFamily: fontFaces.bold, fontSize: 14, margin: 10, textAlign: 'center', flexShrink: 1},
  primary: {borderColor: base.buttonPrimary, backgroundColor: base.buttonPrimary},
  secondary: {borderColor: base.black, backgroundColor: base.white},
  disabledPrimary: {borderColor: base.lightGrey, backgroundColor: base.lightGrey},
  disabledSecondary: {borderColor: base.buttonSecondaryDisabled, backgroundColor: base.white},
  primaryText: {color: colors.white},
  secondaryText: {color: colors.black},
  disabledText: {color: base.buttonDisabledText},
})

interface ContainerInput {
  theme: ButtonTheme
  propStyle?: StyleProp<ViewStyle>
  disabled?: boolean
}

/**
 * Later entries win: the grey replaces the theme's colours, and the caller's own style replaces
 * both.
 */
const setOldButtonContainerStyle = ({theme, propStyle, disabled}: ContainerInput): StyleProp<ViewStyle> => [
  styles.container,
  styles[theme],
  disabled && (theme === 'primary' ? styles.disabledPrimary : styles.disabledSecondary),
  propStyle,
]

/**
 * Disabled comes first, so both themes share one grey for the label.
 */
const setOldButtonTextStyle = ({theme, disabled}: Omit<ContainerInput, 'propStyle'>) => {
  if (disabled) return styles.disabledText
  return theme === 'secondary' ? styles.secondaryText : styles.primaryText
}

export interface ZuntoButtonProps extends Omit<TouchableBoxProps, 'children' | 'style' | 'card'> {
  label: string
  theme?: ButtonTheme
  /** The action runs: the spinner takes the label's place and presses are ignored until its ending has played. */
  isLoading?: boolean
  /**
   * Read when loading ends: it picks the cross instead of the check.
   */
  isFailed?: boolean
  onLoadingFinish?: () => void
  /**
   * Stands after the label, also while the spinner shows. It wins over `icon` when both are given.
   */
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
  // The spinner is there only while busy, and it is the one that calls finish. It gets the bare
  // loading flag, because the fall of that flag starts its ending.
  const {isBusy, finish} = useLoadingCycle(isLoading, onLoadingFinish)
  // The property may also be null, and the accessibility state wants a plain boolean.
  const isDisabled = !!disabled
  // What its own success has disabled keeps its colours until that has been shown.
  const isGrey = isDisabled && !isBusy
  // The order of the properties counts. A caller may replace the role, label, state and opacity,
  // which stand before the spread, but not the lock or the style after it. The label is given
  // apart from the text, so the button keeps its name while the spinner hides the words.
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
      <Box style={styles.innerContainer}>
        {isBusy ? (
          <Spinner isLoading={isLoading} isFailed={isFailed} variant={theme} onLoadingFinish={finish} />
        ) : (
          <StyledText style={[styles.label, setOldButtonTextStyle({theme, disabled: isGrey}), labelStyle]}>
            {label}
          </StyledText>
        )}
        {iconComponent ? <Box style={styles.icon}>{iconComponent}</Box> : null}
        {icon && !iconComponent ? <Image source={icon} style={[styles.icon, styles.picture]} /> : null}
      </Box>
    </TouchableBox>
  )
}
