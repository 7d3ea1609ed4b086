/*
 * Lays out the explanation of an answer: a monster and the text in a scrolling area, with a button
 * fixed below it. The text goes through the rich text renderer with white, centred overrides, and
 * the props that are not used here go to the button.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {RequestButton, type RequestButtonProps} from '@/components/RequestButton'
import {richTextNodeToJSX} from '../rich-text/richTextNodeToJSX'
import {Image, type ImageName} from '@/design-system/components/Image'
import {metrics} from '@/design-system/theme/metrics'
import type {PlayText} from '@/store/play/types'
import {boldText} from '../boldText'

/** The longest explanations fit a small phone without scrolling. */
const SIZE = metrics.isSmallIPhone ? 130 : 180

const look = boldText({variant: 'body0-bold', color: 'white', textAlign: 'center'})

/**
 * Takes the button's props flat, beside its own two, so callers set label and action directly.
 */
interface ExplanationProps extends RequestButtonProps {
  monster: ImageName
  /**
   * May be missing; the renderer then returns null and only the monster is shown.
   */
  text?: PlayText
}

/** What the sheet tells about an answer when it is pulled up. */
export const Explanation = ({monster, text, ...button}: ExplanationProps) => (
  <View style={styles.page}>
    <ScrollView contentContainerStyle={styles.content}>
      <Image source={monster} width={SIZE} height={SIZE} mb={30} />
      {richTextNodeToJSX(text, look)}
    </ScrollView>
    <View style={styles.footer}>
      <RequestButton {...button} theme="primary" />
    </View>
    <SafeAreaView edges={['bottom']} />
  </View>
)

/**
 * `flexGrow` lets short content fill the area and be centred in it, while longer content grows
 * past it and scrolls.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20},
  footer: {paddingTop: 15, paddingHorizontal: 20, paddingBottom: 30},
})
