import {TextBox, type TextBoxProps} from '@/design-system/components/TextBox'
import {metrics} from '@/design-system/theme/metrics'
import {weightFaces, type Weight} from './weight'

export interface InputProps extends TextBoxProps {
  weight?: Weight
}

/** The older kit's single-line text field. */
export const Input = ({weight = 'regular', ...props}: InputProps) => (
  // The face alone makes the weight: Android would thicken it once more.
  <TextBox
    fontFamily={weightFaces[weight]}
    {...props}
    fontWeight={metrics.isAndroid ? 'normal' : undefined}
  />
)
