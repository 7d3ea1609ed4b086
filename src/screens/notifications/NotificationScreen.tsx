/*
 * Shows the member's notifications in two sections, the last week and earlier. useNotifications
 * supplies the loaded ones and the ways to get more; groupNotifications sorts them into sections
 * on every render, and LongList draws headers and rows. The first load shows placeholder rows. A
 * failure shows a retry card if the list is empty, or a retry button below the rows already there.
 */
import {LongList} from '@/components/lists/LongList'
import {NoActivityCard} from '@/components/notice-cards/NoActivityCard'
import {TryAgainCard} from '@/components/notice-cards/TryAgainCard'
import {emojiText} from '@/components/transactions/Reaction'
import {moment} from '@/core/format/dates'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import type {Notification} from '@/store/notifications/notificationsApi'
import {placeOf} from '@/store/requests/useLoadOnOpen'
import {NOTIFICATION_TYPE_IMAGES, readMessage} from './notificationLooks'
import {useNotifications} from './useNotifications'

const NotificationEmptyState = () => (
  <NoActivityCard source="notificationEmptyState" paragraphs={['Your notifications will appear here.']} />
)

/**
 * Parsed as UTC and shown in the device's time zone, so 18:30 UTC reads 01:30pm at UTC-5. An
 * unparsable time leaves the line blank.
 */
const timeOf = (sentAt: string) => {
  const time = moment.utc(sentAt).local()
  return time.isValid() ? time.format('MMM D, YYYY hh:mma') : ''
}

interface NotificationRowProps extends Notification {
  isLast: boolean
}

/**
 * A missing `readAt` gives tint, bold text and the "Unread" label. The last row of a section gets
 * the rounded corners and the margin that set it apart from the next section, and an unlisted type
 * gets the task drawing.
 */
const NotificationRow = ({type, sentAt, readAt, isLast, ...content}: NotificationRowProps) => {
  const {text, emoji} = readMessage(content)
  return (
    <Box
      shadow="small"
      backgroundColor="white"
      mb={isLast ? 20 : 0}
      overflow="hidden"
      borderBottomLeftRadius={isLast ? 15 : 0}
      borderBottomRightRadius={isLast ? 15 : 0}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        pt={15}
        pb={isLast ? 25 : 15}
        px={20}
        borderTopWidth={1}
        borderColor="shadow"
        backgroundColor={readAt ? 'transparent' : 'rgba(254, 218, 74, 0.16)'}
      >
        <Svg
          source={NOTIFICATION_TYPE_IMAGES[type] ?? 'NotificationTask'}
          size={40}
          accessibilityLabel={readAt ? undefined : 'Unread'}
        />
        <Box flex={1} ml={15}>
          <Text variant={readAt ? 'body1-book' : 'body1-bold'}>
            {text}
            {emoji ? <Text style={emojiText}>{emoji}</Text> : null}
          </Text>
          <Text variant="tiny" mt={5}>
            {timeOf(sentAt)}
          </Text>
        </Box>
      </Box>
    </Box>
  )
}

/**
 * The type doubles as the source of the heading: 'this-week' becomes "THIS WEEK".
 */
interface NotificationSection {
  type: 'this-week' | 'earlier'
  data: Notification[]
}

/** The last seven days, whatever the weekday, and what came before them. */
const groupNotifications = (notifications: readonly Notification[]) => {
  // Taken once, so that all rows are measured against the same moment. On a Wednesday at 10:00,
  // one sent last Wednesday at 09:59 is 'earlier', and one sent at 10:00 sharp still belongs to
  // 'this-week'.
  const weekAgo = moment().subtract(1, 'week')
  const sections: NotificationSection[] = []
  for (const notification of notifications) {
    const type = moment.utc(notification.sentAt).isBefore(weekAgo) ? 'earlier' : 'this-week'
    const section = sections.find((each) => each.type === type)
    if (section) section.data.push(notification)
    else sections.push({type, data: [notification]})
  }
  // Sections stand in the order in which their first notification came, so newest-first input puts
  // 'this-week' on top. A section without notifications doesn't exist, and an empty list gives no
  // sections.
  return sections
}

/**
 * `readAt` just has to be truthy here, which keeps the placeholder rows from looking unread.
 */
const loading = {title: 'Loading', message: 'Loading', type: 'TASK', sentAt: '', readAt: 'read'}
/**
 * The ids differ because the list takes its keys from them.
 */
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
  // `goOn` loads older notifications and `refresh` newer ones; called during a running load, they
  // join it instead of starting another. `tryAgain` exists only after a failed load and repeats
  // that same kind of load.
  const {notifications, first, isFetching, goOn, refresh, tryAgain} = useNotifications()
  // 'grey' calls for the placeholder rows, and 'lost' swaps the empty notice for a card that
  // reloads.
  const place = placeOf(first, notifications.length > 0)
  const isFirstLoad = place === 'grey'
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
      empty={place === 'lost' ? <TryAgainCard reload={first.reload} /> : <NotificationEmptyState />}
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

/**
 * Stays the same function across renders. Being declared below the screen does no harm, as it is
 * read only when the screen renders.
 */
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
