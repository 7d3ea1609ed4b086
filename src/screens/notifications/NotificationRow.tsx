/*
 * Draws one notification as a row: drawing, message with an optional emoji, and local time.
 * Whether `readAt` is set decides the unread look, and `isLast` rounds off the bottom of the white
 * card that the rows form together.
 */
import {Text as NativeText} from 'react-native'
import {emojiText} from '@/components/transactions/Reaction'
import {moment} from '@/core/format/dates'
import {Box} from '@/design-system/components/Box'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {NOTIFICATION_TYPE_IMAGES, readMessage, type Notification} from './Notification'

/**
 * Converts from UTC to the device's time zone: 18:30 UTC reads 01:30pm at UTC-5. A time that can't
 * be parsed gives no text instead of moment's "Invalid date".
 */
const timeOf = (sentAt: string) => {
  const time = moment.utc(sentAt).local()
  return time.isValid() ? time.format('MMM D, YYYY hh:mma') : ''
}

interface NotificationRowProps extends Notification {
  isLast: boolean
}

/**
 * Without `readAt` the row is tinted, bold and labelled "Unread", so the state isn't told by
 * colour alone. A type without a drawing falls back to the task one.
 */
export const NotificationRow = ({type, sentAt, readAt, isLast, ...content}: NotificationRowProps) => {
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
            {emoji ? (
              <NativeText allowFontScaling={false} style={emojiText}>
                {emoji}
              </NativeText>
            ) : null}
          </Text>
          <Text variant="tiny" mt={5}>
            {timeOf(sentAt)}
          </Text>
        </Box>
      </Box>
    </Box>
  )
}
