import {StyleSheet, View} from 'react-native'

/** The hairline between the rows of a list. */
export const ItemSeparator = () => (
  <View style={styles.strip}>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  strip: {height: StyleSheet.hairlineWidth, backgroundColor: 'white'},
  line: {flex: 1, marginHorizontal: 30, backgroundColor: 'rgba(0, 0, 0, 0.16)'},
})
