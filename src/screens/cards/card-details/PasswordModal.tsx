/*
 * Checks a password and, if it is right, runs the caller's onSuccess inside the same request, so
 * SubmitButton covers both as one piece of work. What goes wrong in either comes back as an
 * Outcome that isn't ok, and its error is turned into the field's message. onGone runs when the
 * modal unmounts, after a success as well as after a close.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import type {TextInput} from 'react-native'
import {object, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {ZuntoCard} from '@/components/ZuntoCard'
import {Form, useForm} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {
  usePasswordErrorMessage,
  type PasswordErrorBody,
} from '@/screens/session/password/usePasswordErrorMessage'
import {bodyOf} from '@/store/http/RequestFailure'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import {validateUserPassword} from '@/store/session/validateUserPassword'

const PasswordModalValidationSchema = object({password: string().required('Required')})

/**
 * A falsy result of validateUserPassword carries no error of its own, so the message for a wrong
 * password is made from this body.
 */
const WRONG: PasswordErrorBody = {statusCode: 403}

const checkPassword =
  (password: string, onSuccess: () => Promise<void>) => async (): Promise<Outcome<void>> => {
    try {
      if (!(await validateUserPassword(password))) return {ok: false, error: WRONG, failure: WRONG}
      // Awaited inside the try, so a rejection of onSuccess also ends as a failed outcome, though
      // the password was right.
      await onSuccess()
      return {ok: true, value: undefined}
    } catch (failure) {
      return {ok: false, error: bodyOf(failure), failure}
    }
  }

interface PasswordModalProps {
  /** Runs while the button is still busy. */
  onSuccess: () => Promise<void>
  /** However the modal was closed. */
  onGone: () => void
}

/** Asks the signed-in member for the password once more. */
export const PasswordModal = ({onSuccess, onGone}: PasswordModalProps) => {
  const {t} = useTranslation(['childWallet', 'common'])
  const {closeModal} = useModalSlot()
  const [message, setError] = usePasswordErrorMessage()
  const request = useServerAction(checkPassword)
  const field = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {password: ''},
    schema: PasswordModalValidationSchema,
    validateOnMount: true,
    onSubmit: async ({password}) => {
      // Clears the last message before the new check, so an old refusal isn't shown while it runs.
      setError()
      const outcome = await request.run(password, onSuccess)
      if (!outcome.ok) {
        setError(outcome.error as PasswordErrorBody)
        // For the next try. The button has lost the focus while it was busy.
        field.current?.focus()
      }
      return outcome
    },
  })
  const gone = useEffectEvent(onGone)
  // The empty list makes the cleanup run at unmount and not between renders; the effect event
  // still calls the onGone of the latest render.
  useEffect(() => () => gone(), [])

  return (
    <Form form={form}>
      <ZuntoCard p={30}>
        <ZuntoInput
          name="password"
          textInputRef={field}
          label={t('passwordInputLabel')}
          placeholder={t('passwordInputPlaceholder')}
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
          externalError={message}
          onChangeCallback={() => message && setError()}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton mt={30} label={t('common:submit')} request={request} />
        <ZuntoButton mt={10} theme="secondary" label={t('common:close')} onPress={() => closeModal()} />
      </ZuntoCard>
    </Form>
  )
}
