/*
 * Connects the picture view to the store: the member, the loading state and the failure go down as
 * props, and a chosen path comes back as a profile update. A call without a path sends an explicit
 * null, which stands for removing the picture.
 */
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {
  selectUpdateMemberProfileErrorAction,
  selectUpdateMemberProfileLoading,
} from '@/store/members/requestSelectors'
import {currentUserState} from '@/store/members/selectors'
import {updateMemberProfile} from '@/store/profile/updateProfile'
import {useNewFailure} from '@/store/requests/useNewFailure'
import {ProfilePictureView} from './ProfilePictureView'

export const ProfilePicturePicker = () => {
  const dispatch = useAppDispatch()
  const {openModal} = useModalSlot()

  return (
    <ProfilePictureView
      member={useAppSelector(currentUserState)}
      isLoading={useAppSelector(selectUpdateMemberProfileLoading)}
      hasError={!!useNewFailure(selectUpdateMemberProfileErrorAction)}
      openModal={openModal}
      onPictureSelect={(path) => void dispatch(updateMemberProfile({profileImagePath: path ?? null}))}
    />
  )
}
