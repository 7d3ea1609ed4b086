import {View, type ViewProps} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {useCardSize} from './cardSize'

/** The blank card. What is printed on it is laid over it. */
export const BackgroundCard = ({children, ...view}: ViewProps) => (
  <View {...view}>
    <Image source="zuntoVisaCard" {...useCardSize()} />
    {children}
  </View>
)
