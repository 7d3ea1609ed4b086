import Entypo from '@expo/vector-icons/Entypo'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import {LiveRegion} from '@/design-system/components/LiveRegion'

/** The row under a field that says what is wrong. It is always there, so that it is heard when something is. */
export const ZuntoInputErrorLabel = ({errorMessage, ...region}: {errorMessage?: string} & ViewProps) => (
  <LiveRegion {...region} announcement={errorMessage}>
    {errorMessage ? (
      <View style={styles.row}>
        <Entypo name="warning" size={17} color={colors.errorRed} style={styles.icon} aria-hidden />
        <Text fontFamily="bold" fontSize={12} lineHeight={16} color={colors.errorRed} flexShrink={1}>
          {errorMessage}
        </Text>
      </View>
    ) : null}
  </LiveRegion>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginTop: 10, flexShrink: 1},
  icon: {marginRight: 10},
})
