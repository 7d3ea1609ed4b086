import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {object, string} from 'yup'
import {useNavigation} from '@react-navigation/native'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Config} from '@/core/config/Config'
import {Form, useForm} from '@/core/form/Form'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Card} from '@/design-system/components/Card'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {usePasswordCheck} from '@/screens/session/password/usePasswordCheck'
import {getCardDetails} from '@/store/cards/actions'
import {getCurrentUserCard} from '@/store/cards/selectors'
import {clearCardDetails} from '@/store/cards/setters'
import {useAppDispatch, useAppSelector} from '@/store/hooks'

const PasswordModalValidationSchema = object({password: string().required('Required')})

interface PasswordModalProps {
  /** Runs while the button is still busy. */
  onSuccess: () => Promise<void>
  /** However the modal was closed. */
  onGone: () => void
}

/** Asks the signed-in member for the password once more. */
const PasswordModal = ({onSuccess, onGone}: PasswordModalProps) => {
  const {t} = useTranslation(['childWallet', 'common'])
  const {closeModal} = useModalSlot()
  const {message, clearMessage, ...request} = usePasswordCheck()
  const field = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {password: ''},
    schema: PasswordModalValidationSchema,
    validateOnMount: true,
    onSubmit: async ({password}) => {
      const outcome = await request.run(password, onSuccess)
      // For the next try. The button has lost the focus while it was busy.
      if (!outcome.ok) field.current?.focus()
      return outcome
    },
  })
  const gone = useEffectEvent(onGone)
  useEffect(() => () => gone(), [])

  return (
    <Form form={form}>
      <Card>
        <ZuntoInput
          name={form.name('password')}
          textInputRef={field}
          label={t('passwordInputLabel')}
          placeholder={t('passwordInputPlaceholder')}
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
          externalError={message}
          onChangeCallback={() => message && clearMessage()}
          onSubmitEditing={() => void form.submit()}
        />
        <SubmitButton mt={30} label={t('common:submit')} request={request} />
        <ZuntoButton mt={10} theme="secondary" label={t('common:close')} onPress={() => closeModal()} />
      </Card>
    </Form>
  )
}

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
