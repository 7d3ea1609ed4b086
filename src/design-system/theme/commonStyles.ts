import {StyleSheet} from 'react-native'

/** Layouts that style sheets of older screens share. */
export const commonStyles = StyleSheet.create({
  fill: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center'},
  centred: {alignItems: 'center', justifyContent: 'center'},
})
