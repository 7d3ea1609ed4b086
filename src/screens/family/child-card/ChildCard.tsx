import type Decimal from 'decimal.js'
import type {ReactNode} from 'react'
import {MemberAvatar} from '@/components/family/MemberAvatar'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {dateFormats, moment} from '@/core/format/dates'
import {formatAmountToCurrency} from '@/core/format/money'
import {nickNameOrFirstName} from '@/core/format/names'
import {RichText} from '@/core/texts/RichText'
import {Box} from '@/design-system/components/Box'
import {Card} from '@/design-system/components/Card'
import {Divider} from '@/design-system/components/Divider'
import {Text} from '@/design-system/components/Text'
import type {Member} from '@/store/members/types'
import type {ChildAction} from './ChildAction'
import {ChildActionButton} from './ChildActionButton'
import {NumberTextStack} from './NumberTextStack'

export interface ChildCardModel {
  /** The place in the list, from 0. */
  index?: number
  message: ReactNode
  actions?: ChildAction[]
  childMemberId: string
  childBalance: Decimal
  childData: Partial<Member>
  isPendingInvitation: boolean
  /** Absent until it is known. */
  activeTasks?: number
}

const Separator = () => <Divider height={0.5} width="auto" mx={10} mb={10} backgroundColor="#cccccc" />

const InvitationLine = ({email = '', createdAt}: Partial<Member>) => (
  <Text fontSize={12} lineHeight={15.6} fontFamily="regular">
    <RichText
      i18nKey="childCard:inviteMessage"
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
            <NumberTextStack amount={formatAmountToCurrency(childBalance.toFixed())} text="Balance" />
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
            <ChildActionButton key={index} {...action} isFirstChild={index === 0} />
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
