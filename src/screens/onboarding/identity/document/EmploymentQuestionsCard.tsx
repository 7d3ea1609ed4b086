/*
 * Asks for the parent's occupation and, for the codes that need it, a job title. The occupations
 * are loaded, turned into sorted items and offered in a searchable list. The selected item drives
 * both the validation rule and whether the job title field is shown. On submit the code and the
 * job title go into the form data as one occupation, and the flow moves on.
 */
import {object, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {ZuntoSearchableSelector} from '@/components/searchable-selector/ZuntoSearchableSelector'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {compareTexts} from '@/store/members/order'
import {getKYCOccupations} from '@/store/parent/kyc'
import {isSpecifyForOccupationCode, OTHER_SPECIFY} from '../questions/occupationCodes'
import {QuestionCard} from '../questions/QuestionCard'
import {useChoices} from '../questions/useChoices'
import type {DocumentStepProps} from './types'

interface OccupationItem {
  code: string
  id: string
  label: string
}

/**
 * Entries with an empty label are dropped, and the code serves as the id too. For example {'12':
 * 'Nurse', '13': ''} gives the single item {code: '12', id: '12', label: 'Nurse'}.
 */
const getOccupations = async () =>
  Object.entries(await getKYCOccupations())
    .filter(([, label]) => label)
    .map(([code, label]): OccupationItem => ({code, id: code, label}))
    .sort((one, other) => compareTexts(one.label, other.label))

const useOccupationList = () => useChoices(getOccupations, 'Unable to fetch occupations.')

interface Employment {
  occupation?: OccupationItem
  jobTitle: string
}

/**
 * Shared by the schema and the card, so the job title is required under the same condition that
 * shows its field. No occupation counts as an empty code.
 */
const isJobTitleRequired = (occupation?: Partial<OccupationItem>) =>
  isSpecifyForOccupationCode(occupation?.code ?? '')

/**
 * A yup object schema defaults to an object built from its fields, so without default(undefined) a
 * missing choice would pass as {}.
 */
const EmploymentValidation = object({
  occupation: object().default(undefined).required('Required'),
  jobTitle: string().when('occupation', {
    is: isJobTitleRequired,
    then: (title) => title.required('Required'),
  }),
})

export const EmploymentQuestionsCard = ({addToFormData, goToNextPage}: DocumentStepProps) => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  const texts = t('employmentQuestions', {returnObjects: true})
  const occupations = useOccupationList()
  const form = useForm<Employment>({
    initialValues: {jobTitle: ''},
    schema: EmploymentValidation,
    validateOnMount: true,
    onSubmit: ({occupation, jobTitle}) => {
      // The schema already demands an occupation; the fallback covers the optional type.
      addToFormData({occupation: {occupationCode: occupation?.code ?? OTHER_SPECIFY, jobTitle}})
      goToNextPage()
    },
  })
  const occupation = useFormState(form, ({values}) => values.occupation)

  return (
    <Form form={form}>
      <QuestionCard image="employment" title={texts.title} description={texts.description}>
        <ZuntoSearchableSelector
          name={form.name('occupation')}
          label={texts.occupation}
          placeholder={texts.chooseOccupation}
          items={occupations}
          selected={occupation}
        />
        {isJobTitleRequired(occupation) ? (
          <ZuntoInput
            name={form.name('jobTitle')}
            label={texts.jobTitle}
            placeholder={texts.enterJobTitle}
            spellCheck
            onSubmitEditing={() => void form.submit()}
          />
        ) : null}
        {occupation ? <InformationMessage>{texts.description}</InformationMessage> : null}
        <SubmitButton label={t('common:confirm')} />
      </QuestionCard>
    </Form>
  )
}
