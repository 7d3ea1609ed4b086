import {StyleSheet, View, type ViewProps} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {colors} from '@/design-system/theme/colors'
import {useCardSize} from './cardSize'

/** The blank card. What is printed on it is laid over it. */
export const BackgroundCard = ({children, ...view}: ViewProps) => (
  <View {...view}>
    <View style={styles.untilDrawn} />
    <Image source="zuntoVisaCard" {...useCardSize()} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  /** Without a connection a browser may wait for the picture; it is a card all the same. */
  untilDrawn: {
    ...StyleSheet.absoluteFill,
    margin: 6,
    borderRadius: 20,
    backgroundColor: colors.zuntoYellow,
  },
})
