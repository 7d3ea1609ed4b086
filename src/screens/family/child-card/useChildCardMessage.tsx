/*
 * Picks at most one message about a child's card and renders it as translated text that can link
 * to the card manager. selectMessage runs inside the store selector and returns a key or
 * undefined; the hook turns the key into a Trans element with the child's name filled in.
 */
import type {ReactNode} from 'react'
import {Trans} from 'react-i18next'
import {nickNameOrFirstName} from '@/core/format/names'
import {Text} from '@/design-system/components/Text'
import {navigate} from '@/routing/navigation'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {getChildById, hasChildLoggedIn, isChildActivated, isChildCardLocked} from '@/store/members/selectors'
import {selectHasChildReportCard} from '@/store/physicalCards/selectors'
import type {RootState} from '@/store/types'

/**
 * These names end the translation keys under messages in the parentHome namespace, so renaming one
 * here needs the same change there.
 */
type Message =
  | 'childHasntSignedUp'
  | 'childReportedCardLostStolen'
  | 'childReportUnauthorizedTransaction'
  | 'childCardLocked'

/** The one thing that a parent should know first. */
const selectMessage = (
  state: RootState,
  childMemberId: string,
  hasPhysicalCards: boolean,
): Message | undefined => {
  // The order of the checks is the priority, and the first match hides the rest. A child who is
  // still invited skips this one, and with an active card and no reports ends at undefined.
  if (isChildActivated(state, childMemberId) && !hasChildLoggedIn(state, childMemberId))
    return 'childHasntSignedUp'
  if (hasPhysicalCards && selectHasChildReportCard(state, childMemberId, 'LOST_STOLEN'))
    return 'childReportedCardLostStolen'
  if (hasPhysicalCards && selectHasChildReportCard(state, childMemberId, 'UNAUTHORIZED_TRANSACTIONS'))
    return 'childReportUnauthorizedTransaction'
  return isChildCardLocked(state, childMemberId) ? 'childCardLocked' : undefined
}

/** The status line of a child's card; nothing when all is well. */
export const useChildCardMessage = (childMemberId: string): ReactNode => {
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  const message = useAppSelector((state) => selectMessage(state, childMemberId, hasPhysicalCards))
  const childName = useAppSelector((state) => nickNameOrFirstName(getChildById(state, childMemberId)))
  // Returns only after the hooks have run, so their order stays the same when a message comes or
  // goes.
  if (!message) return null
  // Trans puts the component in place of a tag named hyperlink in the translated text; a message
  // without that tag shows no link.
  return (
    <Trans
      ns="parentHome"
      i18nKey={`messages.${message}`}
      values={{childName}}
      components={{
        hyperlink: (
          <Text
            variant="tiny-bold"
            fontSize={12}
            textDecoration="underline"
            accessibilityRole="link"
            onPress={() => navigate('ManageCardsStack', {screen: 'ManageCards', params: {childMemberId}})}
          />
        ),
      }}
    />
  )
}
