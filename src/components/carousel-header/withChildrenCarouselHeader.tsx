/*
 * Wraps a tab's screen so that it gets the carousel header and the id of the selected child. The
 * wrapper owns the collapse value and the selection; the header, installed through the navigator's
 * options, changes both, and the screen's margin and props follow. Until the family is known,
 * UnknownFamily stands in the screen's place.
 */
import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect, useState, type ComponentType} from 'react'
import {Animated, StyleSheet} from 'react-native'
import {useClockBand} from '@/overlays/clockBand'
import {useAppSelector} from '@/store/hooks'
import {getChildrenCarouselData, getHasActivatedChildren} from '@/store/members/selectors'
import {useFamily} from '@/store/members/useFamily'
import {placeOf} from '@/store/requests/useLoadOnOpen'
import {
  HEADER_CHILD_COLLAPSED_CAROUSEL_HEIGHT,
  HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR,
  HEADER_MAX_POSITION,
} from '../header/geometry'
import {ChildrenCarouselHeader} from './ChildrenCarouselHeader'
import {along} from './interpolatedValues'
import {UnknownFamily} from './UnknownFamily'
import {useCarouselHeaderScrollingAnimation} from './useCarouselHeaderScrollingAnimation'

export interface CarouselScreenProps extends ReturnType<typeof useCarouselHeaderScrollingAnimation> {
  /** Empty until a child is selected. */
  selectedChildMemberId: string
}

/**
 * The content fills what the header leaves. It isn't shifted instead: Android would not let it be scrolled where it
 * stands out of its screen.
 */
const belowHeader = (progress: Animated.Value) => ({
  marginTop: along(progress, HEADER_MAX_POSITION, HEADER_CHILD_COLLAPSED_CAROUSEL_HEIGHT),
})

/** Gives a parent's tab the header with the children's cards, and the child selected there. */
export const withChildrenCarouselHeader = <Props extends object>(
  Screen: ComponentType<Props & CarouselScreenProps>,
) => {
  // Call the wrapper once, outside any component: each call makes a new component type, and React
  // would mount the screen afresh.
  const CarouselScreen = (props: Props) => {
    const {setOptions} = useNavigation()
    const family = useFamily()
    const entries = useAppSelector(getChildrenCarouselData)
    const hasActivatedChildren = useAppSelector(getHasActivatedChildren)
    const [progress] = useState(() => new Animated.Value(0))
    const [selected, setSelected] = useState('')
    const scrolling = useCarouselHeaderScrollingAnimation(progress)
    const {expandCarouselHeader} = scrolling
    useClockBand('lightGrey')
    // Set while drawing, so React draws again before it shows a screen without a child. The check
    // for an empty selection ends the repetition and keeps a later choice.
    if (!selected && hasActivatedChildren && entries[0]) setSelected(entries[0].memberId)

    // The installed header keeps the expandCarouselHeader of the drawing that installed it. That
    // works because this function reads only refs and the progress value, which stay the same; if
    // it read props or state, it would see old ones.
    useLayoutEffect(() => {
      const header = () => (
        <ChildrenCarouselHeader
          animatedValue={progress}
          expandCarouselHeader={expandCarouselHeader}
          onSelected={setSelected}
        />
      )
      setOptions({header, headerTransparent: true} as object)
      // The header is installed once and lives on.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [setOptions, progress])

    // The header is transparent and lies over the content, so the margin has to make room for it:
    // moving with the collapse when there are cards, fixed below the wallet when there are none.
    return (
      <Animated.View
        style={[styles.content, hasActivatedChildren ? belowHeader(progress) : styles.belowWallet]}
      >
        {placeOf(family) === 'known' ? (
          <Screen {...props} {...scrolling} selectedChildMemberId={selected} />
        ) : (
          <UnknownFamily {...family} />
        )}
      </Animated.View>
    )
  }
  return CarouselScreen
}

const styles = StyleSheet.create({
  content: {flex: 1, width: '100%', alignItems: 'center'},
  belowWallet: {marginTop: HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR},
})
