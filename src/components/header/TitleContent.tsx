/*
 * Draws the row that title headers share and the band that some of them lay behind it. Three
 * opacities, one for each side and one for the title, follow flags that are worked out anew at
 * each render, while the elements on the sides stay mounted throughout. The row keeps no other
 * state: what a press does is left to the handlers it is given.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {Animated, Pressable, StyleSheet, View, type ViewStyle} from 'react-native'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {theme} from '@/design-system/theme/theme'
import {useNativeDriver} from '@/platform/nativeDriver'
import {HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR, TITLE_CONTENT_PADDING_VERTICAL} from './geometry'

/** The band behind a header's row. */
export const HeaderContainerStyle: ViewStyle = {
  height: HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR,
  backgroundColor: theme.colors.white,
  borderBottomWidth: 2,
  borderBottomColor: theme.colors.headerBorderColor,
}

/** More letters than these don't fit between the buttons on a small phone. */
const LONG = 20

interface TitleContentProps {
  title?: string
  /** The title as a screen reader says it, where it tells more. */
  titleLabel?: string
  /**
   * Fades the title in when it arrives; without it the title's opacity stays at 1.
   */
  useTitleTransition?: boolean
  showHeaderTitle?: boolean
  showPrimaryElement?: boolean
  primaryElementOnPress?: () => void
  showSecondaryElement?: boolean
  /**
   * Takes the place of the close button when it is neither null nor undefined. It then has to
   * handle its own presses, as secondaryElementOnPress reaches the built-in button alone.
   */
  secondaryElement?: ReactNode
  secondaryElementOnPress?: () => void
}

/** An opacity that follows a flag. */
const useFade = (isShown: boolean, duration: number) => {
  // Starts at the flag's first value, so nothing fades on mount. The value is made once and kept,
  // and a flag that flips halfway through a fade turns it round from the opacity reached so far.
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0))
  useEffect(() => {
    Animated.timing(opacity, {toValue: isShown ? 1 : 0, duration, useNativeDriver}).start()
  }, [isShown, duration, opacity])
  return opacity
}

/** The row of every title header: back, title, close. */
export const TitleContent = ({
  title,
  titleLabel,
  useTitleTransition = false,
  showHeaderTitle = true,
  showPrimaryElement = true,
  primaryElementOnPress,
  showSecondaryElement = false,
  secondaryElement,
  secondaryElementOnPress,
}: TitleContentProps) => {
  const primaryOpacity = useFade(showPrimaryElement, 200)
  const secondaryOpacity = useFade(showSecondaryElement, 200)
  // A title of nothing but spaces counts as none.
  const hasTitle = !!title?.trim()
  // The text is unmounted as soon as the title is blank, so it is the arrival of a title that is
  // seen to fade, not its going.
  const titleOpacity = useFade(!useTitleTransition || hasTitle, 300)

  // A hidden side keeps its place, which stops the title from shifting. Opacity alone would leave
  // its button open to presses and screen readers, hence disabled and aria-hidden with the same
  // flag.
  return (
    <View style={styles.row} pointerEvents="box-none">
      <Animated.View style={[styles.side, {opacity: primaryOpacity}]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          aria-hidden={!showPrimaryElement}
          disabled={!showPrimaryElement}
          onPress={primaryElementOnPress}
          style={styles.press}
        >
          <Image source="left" width={24} height={24} />
        </Pressable>
      </Animated.View>
      <Animated.View style={[styles.title, {opacity: titleOpacity}]}>
        {showHeaderTitle && hasTitle ? (
          <Text
            accessibilityRole="header"
            accessibilityLabel={titleLabel}
            fontFamily="black"
            fontSize={title && title.length > LONG ? 18 : 20}
            lineHeight={26}
            letterSpacing={0}
            color="black"
            textAlign="center"
            numberOfLines={1}
          >
            {title}
          </Text>
        ) : null}
      </Animated.View>
      <Animated.View style={[styles.side, styles.end, {opacity: secondaryOpacity}]}>
        {secondaryElement ?? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            aria-hidden={!showSecondaryElement}
            disabled={!showSecondaryElement}
            onPress={secondaryElementOnPress}
            style={styles.press}
          >
            <Image source="closeIconNew" width={24} height={24} />
          </Pressable>
        )}
      </Animated.View>
    </View>
  )
}

/**
 * The top padding equals the status bar's height, so the contents are centred in the 88 that
 * remain below it. A side's least width of 54 is a press area of 44 and its padding of 10.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    width: '100%',
    height: HEADER_DEFAULT_HEIGHT_WITH_STATUS_BAR,
    paddingTop: TITLE_CONTENT_PADDING_VERTICAL,
    flexDirection: 'row',
    alignItems: 'center',
    elevation: 3,
  },
  side: {minWidth: 54, paddingLeft: 10, alignItems: 'flex-start'},
  end: {paddingLeft: 0, paddingRight: 10, alignItems: 'flex-end'},
  press: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  title: {flex: 1},
})
