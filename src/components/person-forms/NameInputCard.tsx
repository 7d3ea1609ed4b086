/*
 * Renders a form page with a first and a last name field, with its schema validated from the
 * moment it mounts. The return key leads from the first field to the second, and from there
 * submits the form. The submit handler adds both names to the flow's data and then goes to the
 * next page.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {Form, useForm} from '@/core/form/Form'
import {ZuntoInput, type ZuntoInputProps} from '../fields/ZuntoInput'
import type {IFormFlowComponentProps} from '../form-flow/types'
import {PageCard} from '../PageCard'
import {SubmitButton} from '../SubmitButton'
import {NameInputValidationSchema} from '../validations/NameInputValidationSchema'

type Page = Pick<
  IFormFlowComponentProps<{firstname: string; lastname: string}>,
  'addToFormData' | 'goToNextPage'
>

interface NameInputCardProps extends Page {
  /**
   * Spread onto the field last, so a caller's prop replaces the one set here, even `name` and
   * `onSubmitEditing`, which tie the field to the form. The prop is `firstName`, while the form's
   * value is `firstname`.
   */
  firstName: Partial<ZuntoInputProps>
  lastName: Partial<ZuntoInputProps>
}

/** Asks for the legal name of whoever gets an account. */
export const NameInputCard = ({addToFormData, goToNextPage, firstName, lastName}: NameInputCardProps) => {
  const second = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {firstname: '', lastname: ''},
    schema: NameInputValidationSchema,
    validateOnMount: true,
    onSubmit: (names) => {
      addToFormData(names)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard gap={30}>
        <ZuntoInput
          name={form.name('firstname')}
          label="First Name"
          autoCorrect={false}
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => second.current?.focus()}
          {...firstName}
        />
        <ZuntoInput
          name={form.name('lastname')}
          label="Last Name"
          textInputRef={second}
          autoCorrect={false}
          spellCheck={false}
          returnKeyType="next"
          onSubmitEditing={() => void form.submit()}
          {...lastName}
        />
        <SubmitButton label="Next" />
      </PageCard>
    </Form>
  )
}
