/*
 * Shows an error card that can be pulled down for a new try, and asks for one whenever the screen
 * gains focus while it is mounted. The loading flag and the fetch belong to the caller; both ways
 * end in its onRefresh.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Card} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {PaddingView} from '@/design-system/components/PaddingView'
import {Text} from '@/design-system/components/Text'
import {PullToRefresh} from '@/platform/refresh'

interface Props {
  isLoading: boolean
  onRefresh: () => void
}

const ErrorCard = () => (
  <Card alignItems="center" p={30}>
    <Image source="playError" />
    <PaddingView factor={3} />
    <Text variant="body1" textAlign="center" role="alert">
      Sorry, we’re having technical difficulties. Please check back later.
    </Text>
  </Card>
)

/** Whoever checks back later, as they are asked to, has asked for a new try. */
export const PlayError = ({isLoading, onRefresh}: Props) => {
  const navigation = useNavigation()
  // Focus reaches the latest onRefresh without a new subscription, though PlayRetry passes a new
  // function on each render.
  const tryAgain = useEffectEvent(onRefresh)
  useEffect(() => navigation.addListener('focus', () => tryAgain()), [navigation])

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={onRefresh} />}
    >
      <ErrorCard />
    </ScrollView>
  )
}

const styles = StyleSheet.create({content: {padding: 20}})
