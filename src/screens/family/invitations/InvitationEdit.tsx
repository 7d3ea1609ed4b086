/*
 * Lets a parent correct the names and birth date of a pending invitation, or cancel it.
 * useInvitationForm fills the form from the stored child, validates it and sends the values
 * through editChildInvite; the screen binds its fields to that form and hands the same request to
 * the submit button. Cancelling takes a separate path through useChildInvitation, but both paths
 * share the home screen as their end and the same kind of error modal.
 */
import {object, string} from 'yup'
import {KeyboardAwareScrollViewContainer} from '@/components/containers'
import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {dateFormats, formatDate, moment} from '@/core/format/dates'
import {Form, useForm} from '@/core/form/Form'
import {Card} from '@/design-system/components/Card'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useScreenParams} from '@/routing/screen'
import {useIsHeld} from '@/routing/StayingScreen'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import type {AgeRestriction} from '@/store/appConfig/types'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {editChildInvite} from '@/store/invitations/actions'
import {getChildById} from '@/store/members/selectors'
import {selectIsMemberLoading} from '@/store/requests/selectors'
import {useServerAction} from '@/store/requests/useServerAction'
import {useChildInvitation} from '../child-card/useChildInvitation'
import {goHome} from './goHome'
import {invitedAgeRule} from './invitedAgeRule'
import {useInvitationErrorModal} from './useInvitationErrorModal'

/**
 * A function and not a constant because the age limits come from the app config in the store.
 * nickName has no rule, which is what makes it optional.
 */
const invitationEditValidationSchema = ({ageRestriction}: {ageRestriction: AgeRestriction}) =>
  object({
    firstName: string().required('First Name is required.'),
    lastName: string().required('Last Name is required.'),
    dateOfBirth: invitedAgeRule(ageRestriction),
  })

const belowField = {marginBottom: 30}

const useInvitationForm = (childMemberId: string) => {
  const child = useAppSelector((state) => getChildById(state, childMemberId))
  const ageRestriction = useAppSelector(getAgeRestrictionConfig)
  const request = useServerAction(editChildInvite)
  // A missing child or name still gives the two required fields a string to start from, while a
  // null nickname and a missing date become undefined. Validation on mount checks the stored
  // values at once, so a birth date outside the limits counts as invalid before the first edit.
  const form = useForm({
    initialValues: {
      firstName: child?.firstName ?? '',
      lastName: child?.lastName ?? '',
      nickName: child?.nickName ?? undefined,
      dateOfBirth: child?.dateOfBirth ? moment(child.dateOfBirth).toDate() : undefined,
    },
    schema: invitationEditValidationSchema({ageRestriction}),
    validateOnMount: true,
    // The date is split off because it needs converting, while the names go out as the form holds
    // them. A chosen Date is formatted as LONG_YEAR_MONTH_DAY; without one, && passes undefined on
    // and formatDate isn't called.
    onSubmit: ({dateOfBirth, ...names}) =>
      request.run({
        memberId: childMemberId,
        ...names,
        dateOfBirth: dateOfBirth && formatDate(dateOfBirth, dateFormats.LONG_YEAR_MONTH_DAY),
      }),
  })
  // Returned together because onSubmit starts this request and SubmitButton needs the same object
  // to react to its outcome.
  return {form, request}
}

/** Corrects an invitation that hasn't been accepted yet. */
export const InvitationEdit = () => {
  const {childMemberId} = useScreenParams('InvitationEdit')
  const {form, request} = useInvitationForm(childMemberId)
  const {handleCancelInvitation} = useChildInvitation(childMemberId)
  // True while a request for this member is running. It disables Save, so that an edit can't be
  // submitted while a cancellation is under way.
  const isCancelling = useAppSelector((state) => selectIsMemberLoading(state, childMemberId))
  // The same flag removes cancel from the pending actions, so it is offered in one place at a
  // time: there without invite codes, here with them.
  const hasInviteCodes = useFeatureFlag('INVITE_CODE_FEATURE')
  const explain = useInvitationErrorModal()
  const isHeld = useIsHeld()

  // goHome serves twice: after a successful save, and as the leaveScreen of the cancellation,
  // which takes the parent off this form before the result modal appears.
  return (
    <Form form={form}>
      <KeyboardAwareScrollViewContainer>
        <Card>
          <ZuntoInput
            name={form.name('firstName')}
            label="First Name"
            placeholder="Enter first name"
            trimWhiteSpace
            autoCorrect={false}
            style={belowField}
          />
          <ZuntoInput
            name={form.name('lastName')}
            label="Last Name"
            placeholder="Enter last name"
            trimWhiteSpace
            autoCorrect={false}
            style={belowField}
          />
          <ZuntoInput
            name={form.name('nickName')}
            label="Nickname (optional)"
            placeholder="Enter nickname"
            trimWhiteSpace
            style={belowField}
          />
          <ZuntoDatePicker
            name={form.name('dateOfBirth')}
            label="Date of Birth"
            placeholder="Month, Day, Year"
            isPast
            style={belowField}
          />
          <SubmitButton
            label="Save"
            needsChange
            disabled={isCancelling}
            request={request}
            onDone={goHome}
            onRefused={explain}
          />
          {hasInviteCodes ? (
            <ZuntoButton
              mt={10}
              theme="secondary"
              label="Cancel Invite"
              disabled={isHeld}
              onPress={() => handleCancelInvitation(goHome)}
            />
          ) : null}
        </Card>
      </KeyboardAwareScrollViewContainer>
    </Form>
  )
}
