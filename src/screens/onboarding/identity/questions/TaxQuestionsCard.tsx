/*
 * Asks where a parent pays taxes and adds a Taxation declaration to the sign-up data. The answers
 * decide which fields appear: a Canadian resident is asked for a province, a foreign one for
 * countries, which are fetched when the card mounts. The schema checks how the answers go
 * together. On submit, a parent who isn't a Canadian tax resident gets an error modal and goes no
 * further, while other answers are reduced to a declaration before the next page opens.
 */
import {array, boolean, object, string} from 'yup'
import {useState} from 'react'
import {CANADIAN_PROVINCE_OPTIONS} from '@/components/address-form/provinces'
import {ErrorMessage} from '@/components/ErrorMessage'
import {ModalSelectPicker} from '@/components/fields/ModalSelectPicker'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {InformationMessage} from '@/components/notice-cards/InformationMessage'
import {ZuntoSearchableMultiSelector} from '@/components/searchable-selector/ZuntoSearchableMultiSelector'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useIDVTaxResidentError} from '@/screens/session/sign-out/useIDVTaxResidentError'
import {getKYCTaxForeignCountries, type TaxCountry} from '@/store/parent/kyc'
import type {Taxation} from '@/store/parent/types'
import {QuestionCard} from './QuestionCard'
import {useChoices} from './useChoices'

/**
 * Doubles as a marker: the card compares the field's error with this text to tell it from the one
 * for a missing answer.
 */
const FOREIGN_RESIDENT_ERROR_MSSG = 'You must file taxes in a specific country in order to open your account'

/** Everybody pays taxes somewhere. */
const TaxQuestionsValidation = object({
  canadianResident: boolean().required(),
  canadianProvince: string().when('canadianResident', {is: true, then: (province) => province.required()}),
  foreignResident: boolean()
    .required()
    .when('canadianResident', {
      is: false,
      // "No" to both questions is refused here, while "No" and then "Yes" passes the schema and is
      // turned away on submit.
      then: (answer) => answer.oneOf([true], FOREIGN_RESIDENT_ERROR_MSSG),
    }),
  foreignCountries: array().when('foreignResident', {
    is: true,
    // An empty list fails the minimum, 1 to 10 countries pass and an 11th is refused. Yup itself
    // fills in the max placeholder, so that message must stay a plain string and not become a
    // template literal.
    then: (countries) =>
      countries
        .required('This is a required field')
        .min(1, 'This is a required field')
        .max(10, 'You can choose only up to ${max} countries.'),
  }),
})

/**
 * The id repeats CNTRY_CD and the label CNTRY_NM_EN; the back end's own fields stay, and declare
 * reads the code from them.
 */
interface CountryItem extends TaxCountry {
  id: string
  label: string
}

/** Most who pay taxes abroad do so next door. */
const pushAmericaToTop = (countries: readonly CountryItem[]) => {
  // CA, FR, US becomes US, CA, FR: the others keep their order, and without US the result is a
  // plain copy.
  const america = countries.find(({id}) => id === 'US')
  return america ? [america, ...countries.filter(({id}) => id !== 'US')] : [...countries]
}

const parseCountries = (countries: readonly TaxCountry[]) =>
  countries.map((country) => ({...country, id: country.CNTRY_CD, label: country.CNTRY_NM_EN}))

/**
 * Defined at module level because the effect in useChoices depends on the function's identity; one
 * made anew at each render would be fetched with again and again.
 */
const getCountries = async () => pushAmericaToTop(parseCountries(await getKYCTaxForeignCountries()))

const useForeignCountriesList = () => useChoices(getCountries, 'Unable to fetch foreign countries.')

/**
 * All the answers are optional because the form starts empty; undefined means not answered yet,
 * which the schema treats differently from false.
 */
interface TaxAnswers {
  canadianResident?: boolean
  canadianProvince?: string
  foreignResident?: boolean
  foreignCountries?: readonly CountryItem[]
}

const YES_OR_NO = [
  {label: 'Yes', value: true},
  {label: 'No', value: false},
]

/** Countries that were chosen before the answer turned into "No" are no part of the declaration. */
const declare = ({canadianProvince, foreignResident, foreignCountries}: TaxAnswers): Taxation => ({
  canadianResident: true,
  canadianProvince,
  foreignResident: !!foreignResident,
  ...(foreignResident && {foreignCountries: foreignCountries?.map(({CNTRY_CD}) => CNTRY_CD)}),
})

export const TaxQuestionsCard = ({addToFormData, goToNextPage}: StepProps<{taxation?: Taxation}>) => {
  const {t} = useTranslation(['mitekIDVerification', 'common'])
  const countries = useForeignCountriesList()
  // Held by the card because the selector is unmounted while the foreign answer isn't "Yes"; the
  // choice is still there when it is drawn again.
  const [chosen, setChosen] = useState<readonly CountryItem[]>([])
  const {openModal} = useModalSlot()
  const {taxResidentError} = useIDVTaxResidentError()
  const form = useForm<TaxAnswers>({
    initialValues: {},
    schema: TaxQuestionsValidation,
    validateOnMount: true,
    onSubmit: (answers) => {
      // This is what makes the fixed canadianResident: true in declare correct, since nobody else
      // gets that far.
      if (!answers.canadianResident) return openModal(taxResidentError)
      addToFormData({taxation: declare(answers)})
      goToNextPage()
    },
  })
  const {canadianResident, foreignResident, problem} = useFormState(form, ({values, errors}) => ({
    ...values,
    problem: errors.foreignResident,
  }))

  return (
    <Form form={form}>
      <QuestionCard
        image="taxation"
        title={t('taxQuestions.title')}
        description={t('taxQuestions.description')}
      >
        <ModalSelectPicker
          name={form.name('canadianResident')}
          label={t('taxQuestions.canadianTaxResident')}
          placeholder={t('taxQuestions.selectAnswer')}
          options={YES_OR_NO}
        />
        {canadianResident ? (
          <ModalSelectPicker
            name={form.name('canadianProvince')}
            label={t('taxQuestions.whichProvince')}
            placeholder={t('taxQuestions.selectProvince')}
            options={CANADIAN_PROVINCE_OPTIONS}
          />
        ) : null}
        <ModalSelectPicker
          name={form.name('foreignResident')}
          label={t('taxQuestions.foreignTaxResident')}
          placeholder={t('taxQuestions.selectAnswer')}
          options={YES_OR_NO}
        />
        {foreignResident ? (
          <ZuntoSearchableMultiSelector
            name={form.name('foreignCountries')}
            label={t('taxQuestions.selectAll')}
            placeholder={t('taxQuestions.selectCountries')}
            items={countries}
            selected={chosen}
            onChange={setChosen}
          />
        ) : null}
        <InformationMessage>{t('taxQuestions.disclaimer')}</InformationMessage>
        {problem === FOREIGN_RESIDENT_ERROR_MSSG ? <ErrorMessage message={problem} /> : null}
        <SubmitButton label={t('common:next')} />
      </QuestionCard>
    </Form>
  )
}
