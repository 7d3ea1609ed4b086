/*
 * Runs the invitation as a list of pages handed to StepFlow, all working on one
 * InviteChildFormData. The shared person forms are wrapped here with wording for a child, while
 * the date of birth, card and confirmation pages belong to this flow. Two step lists are prepared
 * once, and a feature flag together with the parent's mailing address picks between them.
 */
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {EmailInputCard} from '@/components/person-forms/EmailInputCard'
import {NameInputCard} from '@/components/person-forms/NameInputCard'
import {NickNameInputCard} from '@/components/person-forms/NickNameInputCard'
import {selectCurrentUsersMailingAddress} from '@/store/addresses/selectors'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {ConfirmationCard} from './invite-flow/ConfirmationCard'
import {DOBInputCard} from './invite-flow/DOBInputCard'
import type {InviteChildFormData, InviteStepProps} from './invite-flow/inviteChildFormData'
import {RequestPhysicalCard} from './invite-flow/RequestPhysicalCard'

/**
 * The wrappers live at module level so that each keeps one identity. Created during a render, they
 * would be new component types every time, and React would remount the page and lose what was
 * typed.
 */
const ChildsName = (page: InviteStepProps) => (
  <NameInputCard
    {...page}
    firstName={{placeholder: "Enter your child's legal first name", autoComplete: 'name'}}
    lastName={{placeholder: "Enter your child's legal last name"}}
  />
)

const ChildsNickName = (page: InviteStepProps) => (
  <NickNameInputCard {...page} placeholder="Enter your child's nickname" autoComplete="name" />
)

const ChildsEmail = (page: InviteStepProps) => (
  <EmailInputCard
    {...page}
    email={{placeholder: "Enter your child's email", autoComplete: 'email'}}
    confirmEmail={{
      label: 'Confirm Email',
      placeholder: "Re-enter your child's email",
      autoComplete: 'email',
    }}
  />
)

type InviteStep = Step<InviteChildFormData>

/**
 * These four pages open both lists, so a question added here appears with and without the card
 * step.
 */
const questions: InviteStep[] = [
  {stepName: 'Name', component: ChildsName},
  {stepName: 'Nickname', component: ChildsNickName},
  {stepName: 'DOB', component: DOBInputCard},
  {stepName: 'Email', component: ChildsEmail},
]
const physicalCard: InviteStep = {stepName: 'Request Physical Card', component: RequestPhysicalCard}
const confirmation: InviteStep = {
  stepName: 'Confirmation',
  component: ConfirmationCard,
  showPrimaryElement: true,
  showSecondaryElement: true,
}

/**
 * The confirmation stays last because it shows and sends what the earlier pages gathered. That
 * makes five steps here, and six with the card.
 */
const steps = [...questions, confirmation]
const stepsWithCard = [...questions, physicalCard, confirmation]

/** A parent invites a child. A card can be sent only to an address that the parent has confirmed. */
export const InviteAChild = () => {
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  // Yields a plain boolean, so a change elsewhere in the address does not redraw the flow. No
  // address, no mailing part or no confirmation date each give false.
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
