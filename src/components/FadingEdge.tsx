import {StyleSheet} from 'react-native'
import {theme, type ColorName} from '@/design-system/theme/theme'
import {Gradient} from '@/platform/gradient'

/** Over the foot of a scrolled text: a line that is cut fades, and so tells that there is more. */
export const FadingEdge = ({color = 'white'}: {color?: ColorName}) => (
  <Gradient colors={[`${theme.colors[color]}00`, theme.colors[color]]} style={styles.edge} />
)

const styles = StyleSheet.create({
  edge: {position: 'absolute', bottom: 0, left: 0, right: 0, height: 30, pointerEvents: 'none'},
})
