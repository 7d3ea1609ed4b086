/*
 * Builds the name and content of an error modal without opening it; that is left to the caller.
 * Its second button signs out and leads to the sign-in screen.
 */
import {images} from '@/design-system/assets/images'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useIDVExit} from './useLogout'

/**
 * Serves as the heading and as the modal's name, so rewording it renames the modal too.
 */
const title = 'App only available for Canadian Residents'

/** The modal for an applicant who pays taxes elsewhere. */
export const useIDVTaxResidentError = () => {
  const {logoutAndExit} = useIDVExit()
  return {
    taxResidentError: {
      name: title,
      component: (
        <ErrorModal
          imageSource={images.canada}
          title={title}
          body="You must be a resident of Canada for tax purposes in order to open a Zunto account."
          button={{label: 'Back'}}
          secondaryButton={{label: 'Log Out', onPress: () => void logoutAndExit()}}
        />
      ),
    },
  }
}
