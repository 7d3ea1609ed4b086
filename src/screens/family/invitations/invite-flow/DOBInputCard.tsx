/*
 * Asks for the child's date of birth and lets the parent go on only with one that fits the
 * configured age range. The limits come from the app configuration in the store and are turned
 * into a validation schema, while the notice under the button depends on two feature flags. A
 * valid date is added to the flow's data before the next page opens.
 */
import {object} from 'yup'
import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {getAgeRestrictionConfig} from '@/store/appConfig/selectors'
import type {AgeRestriction} from '@/store/appConfig/types'
import {useFeatureFlag} from '@/store/appConfig/useFeatureFlag'
import {useAppSelector} from '@/store/hooks'
import {invitedAgeRule} from '../invitedAgeRule'
import type {InviteStepProps} from './inviteChildFormData'

/**
 * A function and not a constant, because the age limits are known only once the store has been
 * read.
 */
const DOBInputValidationSchema = ({ageRestriction}: {ageRestriction: AgeRestriction}) =>
  object({dob: invitedAgeRule(ageRestriction).required()})

const useCardNotice = () => {
  const {t} = useTranslation('inviteAChild')
  const isOnAndroid = useFeatureFlag('ANDROID_FEATURE')
  // Read before the early return, although one branch ignores it: hooks must run in the same order
  // on every render. With the Android flag off, the card flag makes no difference to the message.
  const hasPhysicalCards = useFeatureFlag('PHYSICAL_CARD_FEATURE')
  if (!isOnAndroid) return t('dOBInputCard.infoMessage')
  return hasPhysicalCards
    ? t('dOBInputCard.androidInfoPhysicalCardMessage')
    : t('dOBInputCard.androidInfoMessage')
}

export const DOBInputCard = ({addToFormData, goToNextPage}: InviteStepProps) => {
  const {t} = useTranslation(['inviteAChild', 'common'])
  const ageRestriction = useAppSelector(getAgeRestrictionConfig)
  const notice = useCardNotice()
  // The form starts without a dob, so the required rule already fails in the validation on mount.
  const form = useForm<{dob?: Date}>({
    initialValues: {},
    schema: DOBInputValidationSchema({ageRestriction}),
    validateOnMount: true,
    // The date is stored first, so that the following page finds it in the form data.
    onSubmit: (values) => {
      addToFormData(values)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <ZuntoDatePicker
          name={form.name('dob')}
          label={t('dOBInputCard.datepicker.label')}
          placeholder={t('dOBInputCard.datepicker.placeholder')}
          isPast
        />
        <SubmitButton mt={30} label={t('common:next')} />
        <InformationMessage style={{marginTop: 30}}>{notice}</InformationMessage>
      </PageCard>
    </Form>
  )
}
