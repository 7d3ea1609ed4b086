/*
 * Holds the name and content of the modal for refused photo access, ready to be passed to
 * openModal, with a button that opens the phone's settings.
 */
import {lottieAnimations} from '@/design-system/assets/lottieAnimations'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {links} from '@/platform/links'

export const photosRefused = {
  name: 'Photos permission requested',
  component: (
    <ErrorModal
      animatedViewSource={lottieAnimations.brokenZ}
      title="Access Required"
      body="Please give Zunto permission to access your photos. The app will restart after you grant access."
      button={{label: 'Go to Settings', onPress: () => void links.openSettings()}}
    />
  ),
}
