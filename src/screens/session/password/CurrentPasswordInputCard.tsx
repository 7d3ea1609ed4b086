/*
 * Asks for the present password and lets the flow go on only if the back end confirms it. Both the
 * keyboard's submit key and the button end in `goOn`, which reads the form, waits for the check,
 * stores the password for the next step and moves on. The check keeps its own busy state and turns
 * each refusal into the message below the field.
 */
import {useRef, useState} from 'react'
import {object, string} from 'yup'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import type {StepProps} from '@/components/form-flow/StepFlow'
import {PageCard} from '@/components/PageCard'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {bodyOf} from '@/store/http/RequestFailure'
import {validateUserPassword} from '@/store/session/validateUserPassword'
import {usePasswordErrorMessage, type PasswordErrorBody} from './usePasswordErrorMessage'

export interface PasswordChange {
  oldPassword: string
}

/**
 * Takes the place of the standard texts for a wrong password; other failures keep their general
 * one.
 */
const WRONG = 'Incorrect password.'
const schema = object({oldPassword: string().required('Required')})

/** Asks the back end, which counts the wrong ones. */
const usePasswordCheck = () => {
  const [message, setError] = usePasswordErrorMessage()
  const [isChecking, setChecking] = useState(false)
  // A ref changes at once, whereas `isChecking` is seen only after the next render. Two presses in
  // quick succession would both find the state still false and send two checks, and wrong ones are
  // counted.
  const isAsked = useRef(false)

  const check = async (password: string) => {
    // The second caller gets `false`, so it doesn't move the flow on; the first call still does so
    // if the password is right.
    if (isAsked.current) return false
    isAsked.current = true
    setError()
    setChecking(true)
    try {
      const isRight = await validateUserPassword(password)
      // An answer of "wrong" carries no stage, so it is given the shape of a first refusal: status
      // 403 without a stage counts as stage 0 and shows `WRONG`.
      if (!isRight) setError({statusCode: 403}, WRONG)
      return isRight
    } catch (failure) {
      setError(bodyOf(failure) as PasswordErrorBody, WRONG)
      return false
    } finally {
      // Runs after the returns above as well, so the next attempt is possible after any outcome.
      isAsked.current = false
      setChecking(false)
    }
  }
  return {check, isChecking, message}
}

/** Nobody changes the password of a phone that was left lying open. */
export const CurrentPasswordInputCard = ({addToFormData, goToNextPage}: StepProps<PasswordChange>) => {
  const {check, isChecking, message} = usePasswordCheck()
  const form = useForm({initialValues: {oldPassword: ''}, schema, validateOnMount: true})
  const isValid = useFormState(form, (state) => state.isValid)

  const goOn = async () => {
    // Read at the moment of the press, so it is the current text and not that of an earlier
    // render.
    const {oldPassword} = form.getState().values
    if (!(await check(oldPassword))) return
    addToFormData({oldPassword})
    goToNextPage()
  }

  return (
    <Form form={form}>
      <PageCard>
        <ZuntoInput
          name="oldPassword"
          label="Current Password"
          placeholder="Enter your current password"
          secureTextEntry
          autoComplete="current-password"
          autoCapitalize="none"
          returnKeyType="next"
          submitBehavior="submit"
          externalError={message}
          onSubmitEditing={() => void goOn()}
        />
        <ZuntoButton
          mt={30}
          label="Next"
          disabled={!isValid}
          isLoading={isChecking}
          isFailed={message !== ''}
          onPress={() => void goOn()}
        />
      </PageCard>
    </Form>
  )
}
