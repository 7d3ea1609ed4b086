import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Config} from '@/core/config/Config'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {getCardDetails} from '@/store/cards/actions'
import {getCurrentUserCard} from '@/store/cards/selectors'
import {clearCardDetails} from '@/store/cards/setters'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {PasswordModal} from './PasswordModal'

/** As long as the button takes to show its check mark. */
const ZUNTO_BUTTON_ANIMATION_DURATION = 2000
const CARD_DETAILS_VIEWING_TIME_MS = Config.E2E_TEST ? 30_000 : 300_000

const {uhoh} = defaultErrorContent

/**
 * Shows a child's card details, after the password, for a while, and only while the screen is in front. They are in
 * the store no longer than that.
 */
export const useRevealCardDetails = () => {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const {openModal, closeModal} = useModalSlot()
  const {accountId, cardDetails} = useAppSelector(getCurrentUserCard) ?? {}
  const [toggleFlipCardAnimation, setFlipped] = useState(false)
  /** Until the card turns, and then until it turns back. */
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** Which reveal is on its way; another number ends it. */
  const reveal = useRef(0)

  // A parent may replace the card while the child looks at it.
  if (toggleFlipCardAnimation && !cardDetails) setFlipped(false)

  const hide = () => {
    reveal.current += 1
    clearTimeout(timer.current)
    setFlipped(false)
    if (accountId) dispatch(clearCardDetails(accountId))
  }

  const show = () => {
    // From here on the modal may go: the card shows the details.
    reveal.current += 1
    closeModal({name: 'Password', overridInteractionManager: true})
    setFlipped(true)
    timer.current = setTimeout(hide, CARD_DETAILS_VIEWING_TIME_MS)
  }

  const askForPassword = () => {
    clearTimeout(timer.current)
    reveal.current += 1
    const mine = reveal.current
    const isCurrent = () => reveal.current === mine

    const fetchDetails = async () => {
      if (!isCurrent()) return
      const {ok} = await dispatch(getCardDetails())
      if (!isCurrent()) {
        if (ok && accountId) dispatch(clearCardDetails(accountId))
      } else if (ok) timer.current = setTimeout(show, ZUNTO_BUTTON_ANIMATION_DURATION)
      else openModal({name: uhoh.title, component: <ErrorModal {...uhoh} />})
    }
    openModal({
      name: 'Password',
      component: <PasswordModal onSuccess={fetchDetails} onGone={() => isCurrent() && hide()} />,
    })
  }

  const leave = useEffectEvent(hide)
  useEffect(() => {
    const stop = navigation.addListener('blur', () => leave())
    return () => {
      stop()
      leave()
    }
  }, [navigation])

  useEffect(() => () => void (accountId && dispatch(clearCardDetails(accountId))), [accountId, dispatch])

  return {toggleFlipCardAnimation, onPress: toggleFlipCardAnimation ? hide : askForPassword}
}
