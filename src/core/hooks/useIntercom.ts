import {supportChat} from '@/platform/supportChat'
import {useAppSelector} from '@/store/hooks'
import {currentUserState} from '@/store/members/selectors'

/** Opens the support chat as the signed-in member; with nobody signed in, as an anonymous visitor. */
export const useIntercom = () => {
  const {memberId = '', email = ''} = useAppSelector(currentUserState) ?? {}
  const displayMessenger = async () => {
    await supportChat.register({userId: memberId, email})
    await supportChat.open()
  }
  return {displayMessenger}
}
