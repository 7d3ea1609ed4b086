import {Config} from '@/core/config/Config'
import {openPage} from '@/platform/links/openPage'
import {supportChat} from '@/platform/supportChat'
import {useAppSelector} from '../hooks'
import {countSignOuts} from '../http/tokens'
import {currentUserState} from './selectors'

/** Opens the support chat as the signed-in member; with nobody signed in, as an anonymous visitor. */
export const useIntercom = () => {
  const {memberId = '', email = ''} = useAppSelector(currentUserState) ?? {}
  const displayMessenger = async () => {
    if (Config.SUPPORT_CHAT_PAGE)
      return openPage(`${Config.SUPPORT_CHAT_PAGE}?${new URLSearchParams({member: memberId})}`)
    const signOutsBefore = countSignOuts()
    await supportChat.register({userId: memberId, email})
    // Over a poor connection the messenger may take longer than the session lasts.
    if (countSignOuts() === signOutsBefore) await supportChat.open()
  }
  return {displayMessenger}
}
