import {View, type ViewProps} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {ZUNTO_CARD_HEIGHT, ZUNTO_CARD_WIDTH} from './cardSize'

/** The blank card. What is printed on it is laid over it. */
export const BackgroundCard = ({children, ...view}: ViewProps) => (
  <View {...view}>
    <Image source="zuntoVisaCard" width={ZUNTO_CARD_WIDTH} height={ZUNTO_CARD_HEIGHT} />
    {children}
  </View>
)
