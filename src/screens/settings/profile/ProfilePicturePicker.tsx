import {useRef} from 'react'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {updateMemberProfile} from '@/store/members/actions'
import {
  selectUpdateMemberProfileErrorAction,
  selectUpdateMemberProfileLoading,
} from '@/store/members/requestSelectors'
import {currentUserState} from '@/store/members/selectors'
import {useNewFailure} from '@/store/requests/useNewFailure'
import {ProfilePictureView} from './ProfilePictureView'

export const ProfilePicturePicker = () => {
  const dispatch = useAppDispatch()
  const member = useAppSelector(currentUserState)
  const {openModal} = useModalSlot()
  const lastChange = useRef<Promise<unknown>>(Promise.resolve())

  // One after the other: a large picture would else arrive after the smaller one that was chosen later.
  const save = (path?: string) => {
    const change = {nickName: member?.nickName, profileImagePath: path ?? null}
    lastChange.current = lastChange.current.then(() => dispatch(updateMemberProfile(change)))
  }

  return (
    <ProfilePictureView
      member={member}
      isLoading={useAppSelector(selectUpdateMemberProfileLoading)}
      hasError={!!useNewFailure(selectUpdateMemberProfileErrorAction)}
      openModal={openModal}
      onPictureSelect={save}
    />
  )
}
