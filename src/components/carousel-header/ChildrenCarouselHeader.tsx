/*
 * Draws the wallet and a row of child cards, and reports the child whose card rests in the centre.
 * The visible cards take no touches; a clear scroll surface above them moves the shared offset,
 * which places the cards and is also listened to here. When the offset rests on a card, that child
 * is selected, so arrow keys and screen reader gestures select by scrolling too. A second value,
 * owned by the caller, says how far the header has collapsed and drives all the collapse styles.
 */
import Entypo from '@expo/vector-icons/Entypo'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Animated, StyleSheet, View, type ScrollView} from 'react-native'
import {baseTheme} from '@/design-system/theme/baseTheme'
import {useScreenWidth} from '@/design-system/theme/metrics'
import {moveFocusInto} from '@/overlays/focus/moveFocus'
import {navigate} from '@/routing/navigation'
import {motion} from '@/platform/motion'
import {useNativeDriver} from '@/platform/nativeDriver'
import {Pressable} from '@/platform/pressable'
import {SnapScroll} from '@/platform/snapScroll'
import {getBalance} from '@/store/cards/selectors'
import {useAppSelector} from '@/store/hooks'
import {
  currentUserState,
  getActivatedChildren,
  getChildrenCarouselData,
  getHasActivatedChildren,
} from '@/store/members/selectors'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR, HEADER_MAX_POSITION} from '../header/geometry'
import {WalletContent} from '../header/WalletContent'
import {CarouselCard} from './CarouselCard'
import {
  CAROUSEL_CARD_COLLAPSED_HEIGHT,
  CAROUSEL_CARD_EXPANDED_HEIGHT,
  CAROUSEL_CARD_WIDTH,
  CHEVRON_ICON_HEIGHT,
  CHEVRON_ICON_SIZE,
  childrenCarouselHeaderAnimationInputRange,
  sideInset,
} from './geometry'
import {interpolatedValues} from './interpolatedValues'
import {useAdjustable} from './useAdjustable'

/**
 * The upper end of the range, so the header counts as collapsed only when the animation has
 * arrived, and stops counting so as soon as an expansion moves the value.
 */
const [, collapsedValue] = childrenCarouselHeaderAnimationInputRange
/**
 * An Animated.event run by the native driver has to sit on an animated component; a plain
 * SnapScroll could not take it as onScroll.
 */
const AnimatedSnapScroll = Animated.createAnimatedComponent(SnapScroll)

interface ChildrenCarouselHeaderProps {
  /** How far the header has collapsed. */
  animatedValue: Animated.Value
  /**
   * Also called by a press on cards that are already expanded; the list then still returns to the
   * top.
   */
  expandCarouselHeader: () => void
  /**
   * Can be called again with the same id, at a second rest or a change of order, so the receiver
   * must bear repeats.
   */
  onSelected: (memberId: string) => void
}

/** What has faded away must not be reached by a key or read aloud either. */
const useIsCollapsed = (animatedValue: Animated.Value) => {
  const [isCollapsed, setCollapsed] = useState(false)
  useEffect(() => {
    // Fires for each step of the animation, but the state is a boolean, so the header is redrawn
    // only when the end is reached or left.
    const id = animatedValue.addListener(({value}) => setCollapsed(value >= collapsedValue))
    return () => animatedValue.removeListener(id)
  }, [animatedValue])
  return isCollapsed
}

/** The header of the parent's tabs: the wallet, and a card for each child; the one in the centre is selected. */
export const ChildrenCarouselHeader = ({
  animatedValue,
  expandCarouselHeader,
  onSelected,
}: ChildrenCarouselHeaderProps) => {
  const entries = useAppSelector(getChildrenCarouselData)
  const children = useAppSelector(getActivatedChildren)
  const hasActivatedChildren = useAppSelector(getHasActivatedChildren)
  const balance = useAppSelector(getBalance)
  const user = useAppSelector(currentUserState)
  const isCollapsed = useIsCollapsed(animatedValue)
  const screenWidth = useScreenWidth()
  // Made once and kept: the scroll event, the listener and the cards all hold this same value.
  const [offset] = useState(() => new Animated.Value(0))
  // On a phone the cards follow the finger without a round trip through the script.
  const [followScroll] = useState(() =>
    Animated.event([{nativeEvent: {contentOffset: {x: offset}}}], {useNativeDriver}),
  )
  // A ref, not state, because it changes with each scroll event and should not redraw the header.
  const place = useRef(0)
  const cards = useRef<ScrollView>(null)
  const slider = useRef<View>(null)
  /** Ahead of the cards while they move there. */
  const [chosen, setChosen] = useState(0)

  // Selects only at rest on a card. At 319.7 the nearest index is 2, whose place is 320, and 0.3
  // is within the tolerance, so the third child is selected. At 240 the nearest is also 2, but 80
  // away, so nothing happens while the cards pass between two places.
  const selectCentre = useEffectEvent(() => {
    const index = Math.round(place.current / CAROUSEL_CARD_WIDTH)
    // A browser rests a fraction of a pixel beside the place it was asked for.
    if (Math.abs(place.current - index * CAROUSEL_CARD_WIDTH) > 0.5) return
    const entry = entries[index]
    // There may be no children, or fewer than before, so that the old place lies past the last
    // one.
    if (!entry) return
    setChosen(index)
    onSelected(entry.memberId)
  })

  // The place is stored before selectCentre reads it. As an effect event, selectCentre sees the
  // latest entries and onSelected, so the listener need not be added again when they change.
  useEffect(() => {
    const id = offset.addListener(({value}) => {
      place.current = value
      selectCentre()
    })
    return () => offset.removeListener(id)
  }, [offset])

  // A child who joins may take the centre from another: nobody should see one's card above the other's money.
  const order = entries.map(({memberId}) => memberId).join(' ')
  // The joined ids change only when a child joins, leaves or moves, not when a name does. It also
  // runs after the first drawing, at place 0, and so selects the first child without any
  // scrolling.
  useEffect(() => selectCentre(), [order])

  // Only moves the cards and the spoken name; onSelected follows from the offset listener once
  // they arrive. The surface is wide enough for the last card: three children on a screen 400 wide
  // give 480 + 240 = 720, which scrolls by 320, the place of index 2.
  const goTo = (index: number) => {
    setChosen(index)
    cards.current?.scrollTo({x: index * CAROUSEL_CARD_WIDTH, animated: !motion.isReduced()})
  }

  /** The button goes as the cards come. */
  const expand = () => {
    expandCarouselHeader()
    // The button gets display none once the header leaves its collapsed end, and focus left on it
    // would be lost.
    moveFocusInto(slider.current)
  }

  const choice = useAdjustable({names: entries.map(({name}) => name), place: chosen, goTo})

  // Without activated children there is nothing to collapse: the header is as high as the wallet,
  // and the band and wallet get no animated styles.
  const height = hasActivatedChildren ? HEADER_MAX_POSITION : HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR

  return (
    <View style={{height}} pointerEvents="box-none">
      <Animated.View
        style={[
          styles.band,
          {height},
          hasActivatedChildren && interpolatedValues.headerContainer(animatedValue),
        ]}
      />
      <WalletContent
        userBalance={balance}
        user={user}
        opacityAnimatedInterpolation={
          hasActivatedChildren
            ? {
                ...interpolatedValues.walletHeaderContent(animatedValue),
                display: isCollapsed ? 'none' : 'flex',
              }
            : undefined
        }
        onNotificationPress={() => navigate('NotificationStack')}
        onSettingsPress={() => navigate('SettingsStack')}
      />
      {hasActivatedChildren ? (
        <>
          <Animated.View style={[styles.surface, interpolatedValues.scrollView(animatedValue)]}>
            <AnimatedSnapScroll
              ref={cards}
              interval={CAROUSEL_CARD_WIDTH}
              decelerationRate="fast"
              showsHorizontalScrollIndicator={false}
              scrollEventThrottle={1}
              onScroll={followScroll}
            >
              <Pressable
                ref={slider}
                {...choice}
                onPress={expandCarouselHeader}
                // Wider than the screen: only a ring inside its edges is seen.
                style={{
                  width: CAROUSEL_CARD_WIDTH * entries.length + 2 * sideInset(screenWidth),
                  outlineOffset: -4,
                }}
              />
            </AnimatedSnapScroll>
          </Animated.View>
          <Animated.View
            style={[styles.cards, interpolatedValues.carouselCardsView(animatedValue)]}
            pointerEvents="box-none"
            hitSlop={{top: CHEVRON_ICON_HEIGHT}}
          >
            <Animated.View
              style={[
                styles.chevron,
                {left: (screenWidth - CHEVRON_ICON_SIZE) / 2},
                interpolatedValues.chevronIconView(animatedValue),
                isCollapsed ? null : styles.away,
              ]}
            >
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Expand"
                accessibilityHint="Your children"
                onPress={expand}
              >
                <Entypo name="chevron-small-up" size={CHEVRON_ICON_SIZE} color="black" />
              </Pressable>
            </Animated.View>
            <View style={styles.row} pointerEvents="none">
              {entries.map((entry, index) => (
                <CarouselCard
                  key={entry.memberId}
                  entry={entry}
                  child={children[entry.memberId]}
                  index={index}
                  collapse={animatedValue}
                  offset={offset}
                />
              ))}
            </View>
          </Animated.View>
        </>
      ) : null}
    </View>
  )
}

/**
 * The chevron's top is 14.35 - 30 - 10 = -25.65, above the box of the cards that holds it. The
 * hitSlop of 28.7 on that box covers this overhang, so change the two together.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    width: '100%',
    backgroundColor: baseTheme.colors.lightGrey,
    elevation: 2,
  },
  surface: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: CAROUSEL_CARD_EXPANDED_HEIGHT,
    zIndex: 1,
    elevation: 3,
  },
  cards: {position: 'absolute', elevation: 3},
  chevron: {
    position: 'absolute',
    zIndex: 1,
    top: CHEVRON_ICON_HEIGHT / 2 - CAROUSEL_CARD_COLLAPSED_HEIGHT / 2 - 10,
  },
  row: {flexDirection: 'row'},
  away: {display: 'none'},
})
