/*
 * Renders a form page with a single nickname field, which the return key or the button submits.
 * The submit handler adds the value to the flow's data before it turns the page.
 */
import {Form, useForm} from '@/core/form/Form'
import {ZuntoInput, type ZuntoInputProps} from '../fields/ZuntoInput'
import type {IFormFlowComponentProps} from '../form-flow/types'
import {PageCard} from '../PageCard'
import {SubmitButton} from '../SubmitButton'

type Page = Pick<IFormFlowComponentProps<{nickname: string}>, 'addToFormData' | 'goToNextPage'>

/**
 * Callers can set just these two props of the field; its name, label and keyboard behaviour are
 * fixed below.
 */
interface NickNameInputCardProps extends Page, Pick<ZuntoInputProps, 'placeholder' | 'autoComplete'> {}

export const NickNameInputCard = ({
  addToFormData,
  goToNextPage,
  placeholder,
  autoComplete,
}: NickNameInputCardProps) => {
  // No schema is given, in keeping with the optional label, so a field left alone submits its
  // initial ''.
  const form = useForm({
    initialValues: {nickname: ''},
    onSubmit: (names) => {
      addToFormData(names)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard gap={30}>
        <ZuntoInput
          name={form.name('nickname')}
          label="Nickname (optional)"
          placeholder={placeholder}
          autoComplete={autoComplete}
          spellCheck={false}
          trimWhiteSpace
          returnKeyType="next"
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton label="Next" />
      </PageCard>
    </Form>
  )
}
