/*
 * Takes first name, last name and an optional nickname on one page and hands them together to the
 * sign-up data. The schema is checked on mount, so the button follows the form's validity from the
 * start and not just after the first edit. The keyboard leads from the first name to the last
 * name, and from there it submits the form as the button does, so the nickname can be passed over.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import type {TextInput} from 'react-native'
import {NameInputValidationSchema} from '@/components/validations/NameInputValidationSchema'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Button} from '@/onboarding-kit/molecules/Button'
import {ZuntoInput} from '@/onboarding-kit/organisms/ZuntoInput'
import type {SignUpStepProps} from '../sign-up/types'
import {PageTitle} from './PageTitle'

interface Names {
  firstname: string
  lastname: string
  /**
   * Optional because the form starts without it; the type is therefore written out and given to
   * useForm by hand.
   */
  nickname?: string
}

export const NameInputCard = ({addToFormData, goToNextPage, setHeaderTitle}: SignUpStepProps) => {
  const {t} = useTranslation('createParentAccount')
  const lastName = useRef<TextInput>(null)
  // Lets the effect below run on mount with an empty dependency list, even when the parent passes
  // a new setHeaderTitle on a later render.
  const nameHeader = useEffectEvent(setHeaderTitle)
  useEffect(() => nameHeader('1. CREATE YOUR ACCOUNT'), [])
  const form = useForm<Names>({
    initialValues: {firstname: '', lastname: ''},
    schema: NameInputValidationSchema,
    validateOnMount: true,
    onSubmit: (names) => {
      // The names are stored before the page turns, so that the following step finds them.
      addToFormData(names)
      goToNextPage()
    },
  })
  const isValid = useFormState(form, (state) => state.isValid)

  return (
    <Form form={form}>
      <Box p={20}>
        <PageTitle>{t('personalInformation.title')}</PageTitle>
        <ZuntoInput
          name={form.name('firstname')}
          label={t('personalInformation.firstName.label')}
          placeholder={t('personalInformation.firstName.placeholder')}
          autoComplete="given-name"
          autoCorrect={false}
          spellCheck={false}
          trimWhiteSpace
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => lastName.current?.focus()}
        />
        <ZuntoInput
          name={form.name('lastname')}
          label={t('personalInformation.lastName.label')}
          placeholder={t('personalInformation.lastName.placeholder')}
          autoComplete="family-name"
          autoCorrect={false}
          spellCheck={false}
          trimWhiteSpace
          textInputRef={lastName}
          onSubmitEditing={() => void form.submit()}
        />
        <ZuntoInput
          name={form.name('nickname')}
          label={t('personalInformation.nickName.label')}
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
        />
        <Button mt={20} disabled={!isValid} onPress={() => void form.submit()}>
          {t('personalInformation.nextButton.text')}
        </Button>
      </Box>
    </Form>
  )
}
