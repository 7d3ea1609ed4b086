/*
 * Draws one child's card in a carousel, driven by two animated values from its owner. The offset
 * moves the card sideways and sets its size; the collapse value reshapes the card, picture and
 * texts through the shared interpolations. Nothing here changes either value.
 */
import {Animated, StyleSheet} from 'react-native'
import {Text} from '@/design-system/components/Text'
import {useScreenWidth} from '@/design-system/theme/metrics'
import type {CarouselChild, Member} from '@/store/members/types'
import {MemberAvatar} from '../family/MemberAvatar'
import {CARD_USER_CONTENT_WIDTH, CAROUSEL_CARD_AVATAR_SIZE, CAROUSEL_CARD_WIDTH, sideInset} from './geometry'
import {interpolatedValues} from './interpolatedValues'

interface CarouselCardProps {
  entry: CarouselChild
  /**
   * May be absent: the picture is then left out, while name and balance still come from the entry.
   */
  child?: Member
  index: number
  collapse: Animated.Value
  offset: Animated.Value
}

/** One child: picture, name and balance; smaller the farther it stands from the centre. */
export const CarouselCard = ({entry, child, index, collapse, offset}: CarouselCardProps) => {
  // The offset at which this card is in the centre: two card widths for index 2.
  const place = CAROUSEL_CARD_WIDTH * index
  // Full size at its own place, 0.8 half a card away, and 0.6 from one card away onwards. Without
  // the clamp, farther cards would go on shrinking, past zero in the end.
  const scale = offset.interpolate({
    inputRange: [place - CAROUSEL_CARD_WIDTH, place, place + CAROUSEL_CARD_WIDTH],
    outputRange: [0.6, 1, 0.6],
    extrapolate: 'clamp',
  })
  // At offset 0 the shift is the side inset, and it falls by as much as the offset grows. In the
  // transform it stands before the scale, so a shrunken card still moves the full distance.
  const translateX = Animated.subtract(sideInset(useScreenWidth()), offset)

  return (
    <Animated.View style={{transform: [{translateX}, {scale}]}}>
      <Animated.View style={[styles.card, interpolatedValues.carouselCard(collapse)]}>
        <Animated.View style={[styles.avatar, interpolatedValues.carouselAvatar(collapse)]}>
          {child ? <MemberAvatar person={child} /> : null}
        </Animated.View>
        <Animated.View style={[styles.content, interpolatedValues.carouselUserContent(collapse)]}>
          <Animated.View style={interpolatedValues.carouselNameText(collapse)}>
            <Text fontFamily="black" fontSize={20} lineHeight={26} numberOfLines={1}>
              {entry.name}
            </Text>
          </Animated.View>
          <Animated.View style={interpolatedValues.carouselBalanceText(collapse)}>
            <Text fontFamily="bold" fontSize={14} lineHeight={18}>
              {entry.balance}
            </Text>
          </Animated.View>
          <Animated.View style={interpolatedValues.carouselBalanceLabelText(collapse)}>
            <Text fontFamily="regular" fontSize={12} lineHeight={15.6}>
              Balance
            </Text>
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  )
}

/**
 * Picture and content are positioned absolutely, so they add nothing to the card's height, and
 * zIndex keeps the picture above the content.
 */
const styles = StyleSheet.create({
  card: {
    width: CAROUSEL_CARD_WIDTH,
    borderRadius: 15,
    backgroundColor: 'white',
    shadowOffset: {width: 2, height: 6},
    shadowRadius: 4,
    shadowColor: 'black',
    shadowOpacity: 0.2,
    elevation: 6,
  },
  avatar: {
    position: 'absolute',
    width: CAROUSEL_CARD_AVATAR_SIZE,
    height: CAROUSEL_CARD_AVATAR_SIZE,
    borderRadius: CAROUSEL_CARD_AVATAR_SIZE / 2,
    zIndex: 1,
  },
  content: {position: 'absolute', width: CARD_USER_CONTENT_WIDTH},
})
