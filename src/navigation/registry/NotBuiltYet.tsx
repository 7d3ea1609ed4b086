import {useRoute} from '@react-navigation/native'
import {StyleSheet, Text, View} from 'react-native'

/** Stands in for a screen that is still to come. */
export const NotBuiltYet = () => {
  const {name} = useRoute()
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      <Text style={styles.note}>This screen is not built yet.</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 10},
  name: {fontSize: 20, fontWeight: '700', textAlign: 'center'},
  note: {fontSize: 14},
})
