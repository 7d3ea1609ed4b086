import {useEffect, useRef, useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View, type LayoutRectangle} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {FadingEdge} from '@/components/FadingEdge'
import type {ColorName} from '@/design-system/theme/theme'
import {SHEET_PEEKING_HEIGHT} from '@/overlays/bottom-sheet/Sheet'
import {motion} from '@/platform/motion'

interface WizardScreenProps {
  children?: ReactNode
  footer?: ReactNode
  /** The last lines can be scrolled out from under a sheet that peeks. */
  hasSheet?: boolean
  /** What the sheet must not cover when it comes. */
  inSight?: LayoutRectangle
  /** The colour of the page behind it, in which text that is cut fades. */
  background?: ColorName
}

const GAP = 20

/** The frame of a trivia's pages: what is read scrolls, what leads on stays in sight. */
export const WizardScreen = ({
  children,
  footer,
  hasSheet = false,
  inSight,
  background = 'lightGrey',
}: WizardScreenProps) => {
  const scroll = useRef<ScrollView>(null)
  const size = useRef({window: 0, content: 0, offset: 0})
  const [goesOn, setGoesOn] = useState(false)
  const follow = (change: Partial<typeof size.current>) => {
    const {window, content, offset} = Object.assign(size.current, change)
    setGoesOn(content - GAP - offset > window + 1)
  }

  useEffect(() => {
    if (!inSight) return
    const {window, offset} = size.current
    const least = inSight.y + inSight.height + GAP + SHEET_PEEKING_HEIGHT - window
    const y = Math.max(0, Math.min(Math.max(offset, least), inSight.y - GAP))
    if (y !== offset) scroll.current?.scrollTo({y, animated: !motion.isReduced()})
  }, [inSight])

  return (
    <View style={styles.page}>
      <View style={styles.window}>
        <ScrollView
          ref={scroll}
          contentContainerStyle={[styles.content, hasSheet && styles.aboveSheet]}
          scrollEventThrottle={16}
          onLayout={({nativeEvent}) => follow({window: nativeEvent.layout.height})}
          onContentSizeChange={(_, content) => follow({content})}
          onScroll={({nativeEvent}) => follow({offset: nativeEvent.contentOffset.y})}
        >
          {children}
        </ScrollView>
        {footer && goesOn ? <FadingEdge color={background} /> : null}
      </View>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
      <SafeAreaView edges={['bottom']} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {...StyleSheet.absoluteFill},
  window: {flex: 1},
  content: {flexGrow: 1, padding: GAP},
  aboveSheet: {paddingBottom: SHEET_PEEKING_HEIGHT + GAP},
  footer: {paddingTop: 15, paddingHorizontal: 20, paddingBottom: 30},
})
