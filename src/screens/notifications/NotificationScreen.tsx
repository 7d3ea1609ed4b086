import {LongList} from '@/components/lists/LongList'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorCard} from '@/overlays/modal-contents/ErrorModal'
import type {Notification} from './Notification'
import {NotificationEmptyState} from './NotificationEmptyState'
import {NotificationRow} from './NotificationRow'
import {groupNotifications, type NotificationSection} from './sections'
import {useNotifications} from './useNotifications'

const loading = {title: 'Loading', message: 'Loading', type: 'TASK', sentAt: '', readAt: 'read'}
const PLACEHOLDER: NotificationSection[] = [
  {
    type: 'this-week',
    data: [
      {...loading, notificationId: '0'},
      {...loading, notificationId: '1'},
    ],
  },
]

/** What has happened in the family, newest first. */
export const NotificationScreen = () => {
  const {notifications, isFetching, goOn, refresh, tryAgain} = useNotifications()
  const isFirstLoad = isFetching && notifications.length === 0
  const {uhoh} = defaultErrorContent

  return (
    <LongList
      sections={isFirstLoad ? PLACEHOLDER : groupNotifications(notifications)}
      isSkeleton={isFirstLoad}
      keyOf={notificationId}
      renderSectionHeader={({type}, isPinned) => (
        <SectionTitle radius={isPinned ? 0 : 15}>{type.replace('-', ' ').toUpperCase()}</SectionTitle>
      )}
      renderRow={(notification, {isLast}) => <NotificationRow {...notification} isLast={isLast} />}
      empty={
        tryAgain ? (
          <ErrorCard {...uhoh} button={{...uhoh.button, onPress: tryAgain}} />
        ) : (
          <NotificationEmptyState />
        )
      }
      footer={
        tryAgain && notifications.length > 0 ? (
          <Box py={20} gap={10}>
            <Text variant="body1-book" textAlign="center">
              {uhoh.body}
            </Text>
            <ZuntoButton theme="secondary" {...uhoh.button} isLoading={isFetching} onPress={tryAgain} />
          </Box>
        ) : null
      }
      refresh={{refreshing: isFetching, onRefresh: refresh}}
      onEndReached={goOn}
      sides={20}
      contentContainerStyle={{paddingTop: 20}}
    />
  )
}

const notificationId = (notification: Notification) => notification.notificationId

const SectionTitle = ({radius, children}: {radius: number; children: string}) => (
  <Box
    shadow="small"
    backgroundColor="white"
    py={20}
    borderTopLeftRadius={radius}
    borderTopRightRadius={radius}
  >
    <Text variant="body1-bold" textAlign="center" accessibilityRole="header">
      {children}
    </Text>
  </Box>
)
