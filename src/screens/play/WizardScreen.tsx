import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {FadingEdge} from '@/components/FadingEdge'
import type {ColorName} from '@/design-system/theme/theme'
import {SHEET_PEEKING_HEIGHT} from '@/overlays/bottom-sheet/Sheet'

interface WizardScreenProps {
  children?: ReactNode
  footer?: ReactNode
  /** The last lines can be scrolled out from under a sheet that peeks. */
  hasSheet?: boolean
  /** The colour of the page behind it, in which text that is cut fades. */
  background?: ColorName
}

/** The frame of a trivia's pages: what is read scrolls, what leads on stays in sight. */
export const WizardScreen = ({
  children,
  footer,
  hasSheet = false,
  background = 'lightGrey',
}: WizardScreenProps) => (
  <View style={styles.page}>
    <View style={styles.window}>
      <ScrollView contentContainerStyle={[styles.content, hasSheet && styles.aboveSheet]}>
        {children}
      </ScrollView>
      {footer ? <FadingEdge color={background} /> : null}
    </View>
    {footer ? <View style={styles.footer}>{footer}</View> : null}
    <SafeAreaView edges={['bottom']} />
  </View>
)

const styles = StyleSheet.create({
  page: {...StyleSheet.absoluteFill},
  window: {flex: 1},
  content: {flexGrow: 1, padding: 20},
  aboveSheet: {paddingBottom: SHEET_PEEKING_HEIGHT + 20},
  footer: {paddingTop: 15, paddingHorizontal: 20, paddingBottom: 30},
})
