import Entypo from '@expo/vector-icons/Entypo'
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'

/** The row under a field that says what is wrong; screen readers hear it when it appears. */
export const ZuntoInputErrorLabel = ({errorMessage}: {errorMessage: string}) => (
  <View style={styles.row} accessibilityRole="alert" accessibilityLiveRegion="polite">
    <Entypo name="warning" size={17} color={colors.errorRed} style={styles.icon} />
    <Text fontFamily="bold" fontSize={12} lineHeight={16} color={colors.errorRed} flexShrink={1}>
      {errorMessage}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginTop: 10, flexShrink: 1},
  icon: {marginRight: 10},
})
