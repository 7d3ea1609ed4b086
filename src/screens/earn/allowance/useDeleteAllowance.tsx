/*
 * Ties a question, a server action and a change of screen into one handler that a button can call
 * directly. The modal's success callback is the hook's onYes.
 */
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {nickNameOrFirstName} from '@/core/format/names'
import {reset} from '@/routing/navigation'
import {ConfirmationModal} from '@/overlays/modal-contents/ConfirmationModal'
import {deleteChildAllowance} from '@/store/earn/allowanceActions'
import {useAppSelector} from '@/store/hooks'
import {getChildById} from '@/store/members/selectors'

/** Asks a parent, deletes the child's allowance, and says so on a screen from which no way leads back to it. */
export const useDeleteAllowance = ({memberId}: {memberId: string}) => {
  // Needed for the name in the question; the deletion itself goes by memberId.
  const child = useAppSelector((state) => getChildById(state, memberId))
  const confirm = useConfirmedAction()
  const handleDelete = () =>
    confirm({
      ask: (onYes) => ({
        name: 'Confirm delete allowances',
        component: (
          <ConfirmationModal
            title="Delete Allowance"
            body={`Are you sure you want to delete ${nickNameOrFirstName(child)}'s weekly allowance?`}
            onSuccess={onYes}
          />
        ),
      }),
      action: () => deleteChildAllowance(memberId),
      // The id goes along as a parameter, so the next screen can tell whose allowance it was.
      onDone: () => reset({name: 'DeleteAllowanceConfirmation', params: {childMemberId: memberId}}),
    })
  return {handleDelete}
}
