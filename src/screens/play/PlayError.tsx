/*
 * Puts a single notice card in a scroll view, so that the page can also be pulled down. The card
 * and the pull work with the same reload, the latter through useRefresh, which supplies the props
 * of the refresh control.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {useRefresh} from '@/core/hooks/useRefresh'
import {images} from '@/design-system/assets/images'
import {PullToRefresh} from '@/platform/refresh'

/** Stands where lessons or a child's answers didn't come. */
export const PlayError = ({reload}: {reload: () => Promise<unknown>}) => (
  <ScrollView
    contentContainerStyle={styles.content}
    refreshControl={<PullToRefresh {...useRefresh(reload)} />}
  >
    <TryAgainCard
      imageSource={images.playError}
      body="Sorry, we’re having technical difficulties. Please check back later."
      reload={reload}
    />
  </ScrollView>
)

const styles = StyleSheet.create({content: {padding: 20}})
