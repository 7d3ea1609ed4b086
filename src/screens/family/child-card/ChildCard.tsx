/*
 * Lays out a child's card from a finished model, without reading the store: avatar and name on
 * top, then the balance and tasks or the invitation, then a row of buttons and a message. The last
 * two bring their own dividing line and vanish together with it when there is nothing to show.
 * Unknown amounts travel as undefined down to NumberTextStack, which turns them into grey
 * placeholders.
 */
import {Platform, StyleSheet} from 'react-native'
import type Decimal from 'decimal.js'
import type {ReactNode} from 'react'
import {Trans} from 'react-i18next'
import {MemberAvatar} from '@/components/family/MemberAvatar'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {dateFormats, moment} from '@/core/format/dates'
import {formatSum} from '@/core/format/money'
import {nickNameOrFirstName} from '@/core/format/names'
import {images} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Divider} from '@/design-system/components/Divider'
import {Icon} from '@/design-system/components/Icon'
import type {ImageName} from '@/design-system/components/Image'
import {Svg} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {SkeletonArea, useIsSkeletonLoading} from '@/design-system/skeleton/SkeletonArea'
import {fontFaces} from '@/design-system/theme/fonts'
import {theme} from '@/design-system/theme/theme'
import {useToastContext} from '@/overlays/toast/ToastContext'
import type {Member} from '@/store/members/types'
import type {ChildAction} from './ChildAction'

/**
 * A disabled picture needs an entry in `images` under its own name plus 'Disabled'. Where there is
 * none, the picture is drawn unchanged, and only the label and the spoken state tell that the
 * button is disabled.
 */
const quietTwin = (icon: ImageName): ImageName => {
  const quiet = `${icon}Disabled`
  return quiet in images ? (quiet as ImageName) : icon
}

/** A browser tells the name of the card around a button, an iPhone doesn't. */
const labelFor = (child: string, label: string) => (Platform.OS === 'web' ? label : `${label}, ${child}`)

/** One thing to do for a child. A disabled one that has a reason tells it when pressed. */
const ChildActionButton = ({
  label,
  svg,
  icon,
  onPress,
  disabled = false,
  disabledReason,
  hasUpdate = false,
  isFirstChild = false,
  childName,
}: ChildAction & {isFirstChild?: boolean; childName: string}) => {
  const {openToast} = useToastContext()
  // On a phone the parts add up to "Lock card, Noah, needs your attention" when there is an
  // update; on the web the middle part is left out. The label on screen stays "Lock card" in both
  // cases.
  const spokenLabel = labelFor(childName, label)
  // Serves both as a colour name for the label and as a key into theme.colors for the drawing.
  const tint = disabled ? 'childActionDisabled' : 'black'

  // An empty reason counts as none and runs the action. A reason given for an enabled button would
  // replace its action by the toast, so the two have to be set together.
  const press = () => {
    if (disabledReason)
      openToast(<InformationMessage textStyle={styles.reason}>{disabledReason}</InformationMessage>)
    else onPress()
  }

  // The touchable itself is switched off only when there is no reason to tell. With one it keeps
  // taking presses, while accessibilityState and aria-disabled go on saying that the action can't
  // be done.
  return (
    <TouchableBox
      accessibilityLabel={hasUpdate ? `${spokenLabel}, needs your attention` : spokenLabel}
      accessibilityState={{disabled}}
      aria-disabled={disabled}
      disabled={disabled && !disabledReason}
      onPress={press}
      flex={1}
      mb={10}
      ml={isFirstChild ? 0 : 8}
      py={14}
      px={4}
      borderRadius={12}
      alignItems="center"
      backgroundColor="lightGrey"
    >
      {svg ? (
        <Box width={40} height={40} alignItems="center" justifyContent="center">
          <Svg source={svg} tintColor={theme.colors[tint]} width={40} height={40} />
        </Box>
      ) : null}
      {icon && !svg ? <Icon source={disabled ? quietTwin(icon) : icon} size={30} my={5} /> : null}
      <Box>
        <Text variant="body2-bold" color={tint} textAlign="center">
          {label}
        </Text>
        {hasUpdate ? (
          <Box
            position="absolute"
            top={-3}
            right={-5}
            width={5}
            height={5}
            borderRadius={5}
            backgroundColor="errorRed"
          />
        ) : null}
      </Box>
    </TouchableBox>
  )
}

/** An amount over its name; a grey one until it is known. */
const NumberTextStack = ({amount, text}: {amount?: string; text: string}) => {
  // Only undefined means unknown: '0' is a real amount and is read out as "Tasks: 0". While it
  // loads, the name alone is spoken, so the '00' that holds the place is never read out as a
  // figure.
  const isLoading = useIsSkeletonLoading() || amount === undefined
  return (
    <Box minWidth={90} pr={10} accessible accessibilityLabel={isLoading ? text : `${text}: ${amount}`}>
      <SkeletonArea connect={isLoading}>
        {/* A grey one has 3 px above and below it, and mustn't push the name down. */}
        <Text variant="body1-bold" my={isLoading ? -3 : 0}>
          {amount ?? '00'}
        </Text>
      </SkeletonArea>
      <Text variant="body2-book">{text}</Text>
    </Box>
  )
}

/**
 * All that one card needs, so that a loaded child, a pending invitation and a placeholder go
 * through the same component.
 */
export interface ChildCardModel {
  /** The place in the list, from 0. */
  index?: number
  /**
   * Anything falsy leaves out the message along with its dividing line.
   */
  message: ReactNode
  /**
   * Drawn in this order from left to right; absent or empty, there is neither a row nor its
   * dividing line.
   */
  actions?: ChildAction[]
  childMemberId: string
  /** Absent while it is unknown. */
  childBalance?: Decimal
  /**
   * Partial, because the placeholder passes an empty object.
   */
  childData: Partial<Member>
  /**
   * When true, the invitation line takes the place of balance and tasks.
   */
  isPendingInvitation: boolean
  /** Absent until it is known. */
  activeTasks?: number
}

/**
 * Stands above the buttons and above the message, and is drawn only with the part that follows it.
 */
const Separator = () => <Divider height={0.5} width="auto" mx={10} mb={10} backgroundColor="#cccccc" />

/**
 * The date is read and written in UTC, so the day doesn't shift with the time zone of the device.
 * The component under key 0 makes the part of the translated sentence that is marked with that
 * number bold.
 */
const InvitationLine = ({email = '', createdAt}: Partial<Member>) => (
  <Text fontSize={12} lineHeight={15.6} fontFamily="regular">
    <Trans
      ns="childCard"
      i18nKey="inviteMessage"
      values={{
        childEmail: email,
        childInvitedDate: moment.utc(createdAt).format(dateFormats.LONG_MONTH_DAY_YEAR),
      }}
      components={{0: <Text fontSize={12} fontFamily="bold" />}}
    />
  </Text>
)

/** A child as a parent sees them at home, or their invitation while it is pending. */
export const ChildCard = ({
  message,
  actions = [],
  childBalance,
  childData,
  isPendingInvitation,
  activeTasks,
}: ChildCardModel) => (
  <Card p={20} mb={20} role="group" aria-label={nickNameOrFirstName(childData)}>
    <Box flexDirection="row" alignItems="center" mb={10}>
      <MemberAvatar person={childData} style={{margin: 10}} />
      <Box flex={1} p={10}>
        <Text accessibilityRole="header" fontFamily="black" fontSize={20} mt={5} numberOfLines={2}>
          {nickNameOrFirstName(childData)}
        </Text>
        {isPendingInvitation ? (
          <InvitationLine {...childData} />
        ) : (
          <Box flexDirection="row" mt={5}>
            <NumberTextStack amount={formatSum(childBalance) || undefined} text="Balance" />
            <NumberTextStack amount={activeTasks?.toString()} text="Tasks" />
          </Box>
        )}
      </Box>
    </Box>
    {actions.length > 0 ? (
      <>
        <Separator />
        <Box flexDirection="row" mx={10}>
          {/* "Lock card" stays the same button as "Unlock card", and keeps the focus. */}
          {actions.map((action, index) => (
            <ChildActionButton
              key={index}
              {...action}
              isFirstChild={index === 0}
              childName={nickNameOrFirstName(childData)}
            />
          ))}
        </Box>
      </>
    ) : null}
    {message ? (
      <>
        <Separator />
        <Box mx={10}>
          <InformationMessage textStyle={{fontSize: 12}}>{message}</InformationMessage>
        </Box>
      </>
    ) : null}
  </Card>
)

/**
 * For the text of the toast that tells why a button is disabled.
 */
const styles = StyleSheet.create({
  reason: {fontSize: 12, fontFamily: fontFaces.bold},
})
