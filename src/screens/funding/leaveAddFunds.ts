import {goBack, popToTop} from '@/navigation/navigation'

/** Back to the screen that opened the stack, past the hub at its foot. */
export const leaveAddFunds = () => {
  popToTop()
  goBack()
}
