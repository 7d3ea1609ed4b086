import {StyleSheet} from 'react-native'
import {PopIn} from './PopIn'
import {Image} from '@/design-system/components/Image'

/** Marks the next thing to play, at a corner of its tile. */
export const BadgeNext = () => (
  <PopIn style={styles.badge}>
    <Image source="badgeNext" width={30} height={30} accessibilityLabel="Next" />
  </PopIn>
)

const styles = StyleSheet.create({
  // The tile's shadow lifts it above its neighbours on Android, whatever their order.
  badge: {position: 'absolute', top: -3, right: 15, zIndex: 999, elevation: 3},
})
