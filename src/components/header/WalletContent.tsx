import {Animated, Pressable, StyleSheet, View, type ViewStyle} from 'react-native'
import {formatAmountToCurrency} from '@/core/format/money'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {metrics, useScreenWidth} from '@/design-system/theme/metrics'
import {NotificationBadge} from '../notification-bell/NotificationBadge'
import type {Member} from '@/store/members/types'
import {MemberAvatar} from '../family/MemberAvatar'

export const WALLET_AVATAR_SIZE = 48

interface WalletContentProps {
  /** Dollars, as a number or as an exact decimal's text. */
  userBalance: number | string
  user?: Member
  opacityAnimatedInterpolation?: Animated.WithAnimatedValue<ViewStyle>
  onNotificationPress: () => void
  onSettingsPress: () => void
}

/** What stands beside the balance: margins, picture, bell and gear. */
const TAKEN_WIDTH = 190
const DIGIT_WIDTH = 0.53

/** A fortune on a small phone is written smaller: it must not push the buttons out. */
const Balance = ({amount}: {amount: string}) => {
  const room = useScreenWidth() - TAKEN_WIDTH
  return (
    <Text
      fontFamily="black"
      fontSize={Math.min(26, room / (DIGIT_WIDTH * amount.length))}
      letterSpacing={0}
      color="black"
    >
      {amount}
    </Text>
  )
}

/** The header row of the tabs: who one is, what one has, the news and the settings. */
export const WalletContent = ({
  userBalance,
  user,
  opacityAnimatedInterpolation,
  onNotificationPress,
  onSettingsPress,
}: WalletContentProps) => (
  <Animated.View style={[styles.row, opacityAnimatedInterpolation]}>
    <View style={styles.group}>
      {user ? <MemberAvatar person={user} size="sm" /> : null}
      <View style={styles.balance}>
        <Balance amount={formatAmountToCurrency(userBalance)} />
        <Text accessibilityRole="header" fontFamily="bold" fontSize={14} letterSpacing={0} color="black">
          My Balance
        </Text>
      </View>
    </View>
    <View style={styles.group}>
      <NotificationBadge onPress={onNotificationPress} />
      <Pressable accessibilityRole="button" accessibilityLabel="Settings" onPress={onSettingsPress}>
        <Image source="settingsIcon" width={44} height={44} />
      </Pressable>
    </View>
  </Animated.View>
)

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: metrics.statusBarHeight,
    width: '100%',
    padding: 20,
    flexDirection: 'row',
    justifyContent: 'space-between',
    elevation: 3,
    zIndex: 0,
  },
  group: {flexDirection: 'row', alignItems: 'center'},
  balance: {justifyContent: 'center', marginLeft: 10},
})
