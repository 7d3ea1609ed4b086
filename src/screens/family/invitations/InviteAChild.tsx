import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {ConfirmationCard} from './invite-flow/ConfirmationCard'
import {DOBInputCard} from './invite-flow/DOBInputCard'
import {EmailInputCard} from './invite-flow/EmailInputCard'
import type {InviteChildFormData} from './invite-flow/inviteChildFormData'
import {NameInputCard} from './invite-flow/NameInputCard'
import {NickNameInputCard} from './invite-flow/NickNameInputCard'
import {RequestPhysicalCard} from './invite-flow/RequestPhysicalCard'

type InviteStep = Step<InviteChildFormData>

const questions: InviteStep[] = [
  {stepName: 'Name', component: NameInputCard},
  {stepName: 'Nickname', component: NickNameInputCard},
  {stepName: 'DOB', component: DOBInputCard},
  {stepName: 'Email', component: EmailInputCard},
]
const physicalCard: InviteStep = {stepName: 'Request Physical Card', component: RequestPhysicalCard}
const confirmation: InviteStep = {
  stepName: 'Confirmation',
  component: ConfirmationCard,
  showPrimaryElement: true,
  showSecondaryElement: true,
}

const steps = [...questions, confirmation]
const stepsWithCard = [...questions, physicalCard, confirmation]

/** A parent invites a child. A card can be sent only to an address that the parent has confirmed. */
export const InviteAChild = () => {
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  const isMailingAddressConfirmed = useAppSelector((state) => {
    const address = selectCurrentUsersMailingAddress(state)
    return !!address?.mailing && !!address.confirmedAt
  })
  return (
    <StepFlow
      title="Invite a Child"
      steps={hasPhysicalCards && isMailingAddressConfirmed ? stepsWithCard : steps}
    />
  )
}
