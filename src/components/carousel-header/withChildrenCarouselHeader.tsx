import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect, useState, type ComponentType} from 'react'
import {Animated, Platform, StyleSheet} from 'react-native'
import {useAppSelector} from '@/store/hooks'
import {getChildrenCarouselData, getHasActivatedChildren} from '@/store/members/selectors'
import {
  HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION,
  HEADER_DEFAULT_HEIGHT,
  HEADER_MAX_POSITION,
} from '../header/geometry'
import {ChildrenCarouselHeader} from './ChildrenCarouselHeader'
import {along} from './interpolatedValues'
import {useCarouselHeaderScrollingAnimation} from './useCarouselHeaderScrollingAnimation'

export interface CarouselScreenProps extends ReturnType<typeof useCarouselHeaderScrollingAnimation> {
  /** Empty until a child is selected. */
  selectedChildMemberId: string
}

/** The content rises with the header and gains below what it leaves above, whatever room the device has. */
const following = (progress: Animated.Value) => {
  const rise = along(progress, 0, HEADER_CHILD_COLLAPSED_CAROUSEL_POSITION)
  return {marginBottom: rise, transform: [{translateY: rise}]}
}

const marginBelowHeader = (hasActivatedChildren: boolean) => {
  // Elsewhere the header takes room of its own.
  if (Platform.OS !== 'ios') return 0
  return hasActivatedChildren ? HEADER_MAX_POSITION : HEADER_DEFAULT_HEIGHT + 45
}

/** Gives a parent's tab the header with the children's cards, and the child selected there. */
export const withChildrenCarouselHeader = <Props extends object>(
  Screen: ComponentType<Props & CarouselScreenProps>,
) => {
  const CarouselScreen = (props: Props) => {
    const {setOptions} = useNavigation()
    const entries = useAppSelector(getChildrenCarouselData)
    const hasActivatedChildren = useAppSelector(getHasActivatedChildren)
    const [progress] = useState(() => new Animated.Value(0))
    const [selected, setSelected] = useState('')
    const scrolling = useCarouselHeaderScrollingAnimation(progress)
    const {expandCarouselHeader} = scrolling
    if (!selected && hasActivatedChildren && entries[0]) setSelected(entries[0].memberId)

    useLayoutEffect(() => {
      const header = () => (
        <ChildrenCarouselHeader
          animatedValue={progress}
          expandCarouselHeader={expandCarouselHeader}
          onSelected={setSelected}
        />
      )
      setOptions({header} as object)
      // The header is installed once and lives on.
      // eslint-disable-next-line react-hooks/exhaustive-deps
    }, [setOptions, progress])

    return (
      <Animated.View
        style={[
          styles.content,
          {marginTop: marginBelowHeader(hasActivatedChildren)},
          hasActivatedChildren && following(progress),
        ]}
      >
        <Screen {...props} {...scrolling} selectedChildMemberId={selected} />
      </Animated.View>
    )
  }
  return CarouselScreen
}

const styles = StyleSheet.create({content: {flex: 1, width: '100%', alignItems: 'center'}})
