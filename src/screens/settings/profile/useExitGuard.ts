import {useFormState} from '@/core/form/Form'
import type {FormStore} from '@/core/form/createFormStore'
import {useConfirmExitModal} from '@/overlays/route-modal-contents/useConfirmExitModal'

/** Asks before a valid change is lost that nobody has tried to save. */
export const useExitGuard = <Values extends object>(form: FormStore<Values>) =>
  useConfirmExitModal(
    useFormState(form, ({isChanged, isValid, isSubmitted}) => isChanged && isValid && !isSubmitted),
  )
