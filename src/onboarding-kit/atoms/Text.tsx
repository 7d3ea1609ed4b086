import {Text as KitText, type TextProps as KitTextProps} from '@/design-system/components/Text'
import {weightFaces, type Weight} from './weight'

export interface TextProps extends KitTextProps {
  weight?: Weight
}

/** The older kit's text, whose face is chosen by its weight. */
export const Text = ({weight = 'regular', ...props}: TextProps) => (
  <KitText fontFamily={weightFaces[weight]} {...props} />
)
