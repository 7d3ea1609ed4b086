/*
 * Draws the home screen's card that leads into the invitation flow. The invite-code flag sets the
 * opening words, and the configured age limits complete the sentence: limits of 6 and 17 would
 * read "between 6 and 17 years old". Stored settings say whether the card is closed.
 */
import {AddCard} from '@/components/notice-cards/AddCard'
import {navigate} from '@/navigation/navigation'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {hasChildren} from '@/store/members/selectors'
import {useStorage} from '@/store/storage/useStorage'

/** Offers to invite a child; a parent who has one may put it away. */
export const InvitationCard = () => {
  const {MIN_AGE, MAX_AGE} = useAppSelector(getAgeRestrictionConfig)
  // Without children there is no onClose handler, so the offer cannot be put away before a first
  // child exists.
  const canClose = useAppSelector(hasChildren)
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  const {storage, setValue, StorageType} = useStorage()
  const invitation = hasInviteCodes ? 'Invite your child' : 'Send an email invite to your child'
  return (
    <AddCard
      title="Invite a child"
      message={`${invitation} to join Zunto. Available to children between ${MIN_AGE} and ${MAX_AGE} years old.`}
      closedMessage="If you want to invite more children you can do so by going to Settings - Invite a Child."
      isClosed={storage.isChildInviteHidden}
      onPress={() => navigate('InviteAChildStack')}
      onClose={canClose ? () => setValue({key: StorageType.HIDE_INVITE_CHILD, value: true}) : undefined}
    />
  )
}
