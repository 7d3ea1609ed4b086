/*
 * Draws a button whose colours follow from its variant and its disabled state. Whether it is busy
 * comes from useLoadingCycle, not straight from isLoading: the spinner stays mounted while isBusy
 * holds, and its finish call ends the cycle. Until then presses are blocked.
 */
import {Box} from '@/design-system/components/Box'
import {Spinner} from '@/design-system/components/Spinner'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {useLoadingCycle} from '@/design-system/components/useLoadingCycle'

type ButtonVariant = 'primary' | 'secondary'

interface ButtonProps extends Omit<TouchableBoxProps, 'children'> {
  /**
   * A plain string, because it is also read out as the accessibility label.
   */
  children: string
  variant?: ButtonVariant
  isLoading?: boolean
  isFailed?: boolean
  onLoadingFinish?: () => void
}

/**
 * A disabled look is found by adding "Disabled" to the variant, so secondary becomes
 * secondaryDisabled. A new variant needs both entries.
 */
const LOOKS = {
  primary: {backgroundColor: 'buttonPrimary', borderColor: 'buttonPrimary'},
  primaryDisabled: {backgroundColor: 'lightGrey', borderColor: 'lightGrey'},
  secondary: {backgroundColor: 'white', borderColor: 'black'},
  secondaryDisabled: {backgroundColor: 'white', borderColor: 'buttonSecondaryDisabled'},
}

/** The label keeps its place under the spinner. */
export const setTextColor = (variant: ButtonVariant, isDisabled: boolean, isSpinnerShown: boolean) => {
  // Asked first, so the label is hidden under the spinner even when the button is disabled too.
  if (isSpinnerShown) return 'transparent'
  if (isDisabled) return 'buttonDisabledText'
  return variant === 'secondary' ? 'black' : 'white'
}

/** The older kit's button. While its action runs it shows a spinner and ignores presses. */
export const Button = ({
  children,
  variant = 'primary',
  disabled = false,
  isLoading = false,
  isFailed = false,
  onLoadingFinish,
  ...press
}: ButtonProps) => {
  // Can stay true after isLoading has turned false, while the spinner plays its ending.
  const {isBusy, finish} = useLoadingCycle(isLoading, onLoadingFinish)
  // The default replaces undefined but not null, hence the conversion. It is kept apart from
  // isBusy so that a busy button ignores presses without taking on the disabled colours.
  const isDisabled = !!disabled
  return (
    <TouchableBox
      borderWidth={2}
      borderRadius={8}
      px={15}
      {...LOOKS[isDisabled ? (`${variant}Disabled` as const) : variant]}
      accessibilityRole="button"
      accessibilityLabel={children}
      accessibilityState={{disabled: isDisabled, busy: isBusy}}
      aria-busy={isBusy}
      {...press}
      disabled={isDisabled || isBusy}
    >
      <Box flexDirection="row" alignItems="center" justifyContent="center" flex={1}>
        {isBusy ? (
          <Box
            position="absolute"
            top={0}
            bottom={0}
            left={0}
            right={0}
            alignItems="center"
            justifyContent="center"
          >
            <Spinner isLoading={isLoading} isFailed={isFailed} variant={variant} onLoadingFinish={finish} />
          </Box>
        ) : null}
        <Text
          my={16}
          flexShrink={1}
          fontSize={14}
          fontFamily="black"
          textAlign="center"
          color={setTextColor(variant, isDisabled, isBusy)}
        >
          {children}
        </Text>
      </Box>
    </TouchableBox>
  )
}
