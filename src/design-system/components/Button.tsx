/*
 * Turns a variant, the disabled state and the skeleton state into the colours of a TouchableBox,
 * and hands the content to Label. The caller's remaining props are spread last, so they can
 * replace the padding, radius or border set here.
 */
import type {ReactNode} from 'react'
import {useIsSkeletonLoading} from '../skeleton/SkeletonArea'
import type {ColorName} from '../theme/theme'
import {Label} from './Label'
import {TouchableBox, type TouchableBoxProps} from './TouchableBox'

interface ButtonProps extends Omit<TouchableBoxProps, 'children'> {
  variant?: 'primary' | 'secondary'
  backgroundColor?: ColorName
  /** A text becomes the label; elements are drawn as they are. */
  children: ReactNode
}

/** A plain button; `ZuntoButton` is the one that shows its action's progress. */
export const Button = ({variant = 'primary', backgroundColor, children, ...props}: ButtonProps) => {
  const isLoading = useIsSkeletonLoading()
  const isSecondary = variant === 'secondary'
  const isDisabled = !!props.disabled
  // A colour from the caller wins even when the button is disabled. Without one, a disabled
  // primary button is `lightGrey`, while a disabled secondary one stays `white` and shows its
  // state by border and text.
  const fill = backgroundColor ?? (isSecondary ? 'white' : isDisabled ? 'lightGrey' : 'buttonPrimary')
  const textColor = isSecondary ? 'black' : 'white'
  return (
    <TouchableBox
      accessibilityRole="button"
      px={30}
      py={10}
      borderRadius={30}
      minHeight={48}
      justifyContent="center"
      borderWidth={isSecondary ? 2 : 0}
      borderColor={isDisabled ? 'buttonSecondaryDisabled' : 'black'}
      backgroundColor={isLoading ? 'skeleton' : fill}
      {...props}
    >
      <Label variant="body1" textAlign="center" color={isDisabled ? 'buttonDisabledText' : textColor}>
        {children}
      </Label>
    </TouchableBox>
  )
}
