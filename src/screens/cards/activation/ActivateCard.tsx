/*
 * Collects a four-digit code, sends it with the card's id, and ends either on the confirmation
 * screen or in a modal that tells why the code was refused. A submit first marks the attempt as
 * running, then runs the request. The stored attempt count is watched as well, so a card that has
 * already used up its attempts is reported without a submit. The form and the refusal hook need
 * each other: the form announces attempts to the hook, and the hook empties the form's code with
 * each message.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {ScrollView} from 'react-native'
import {object, string} from 'yup'
import {PageCard} from '@/components/PageCard'
import {PinCodeInput} from '@/components/pin-code/PinCodeInput'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {useIntercom} from '@/store/members/useIntercom'
import {useTranslation} from '@/core/hooks/useTranslation'
import {Box} from '@/design-system/components/Box'
import {Svg, type SvgName} from '@/design-system/components/Svg'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton, type ZuntoButtonProps} from '@/design-system/components/ZuntoButton'
import {goBack, replace} from '@/routing/navigation'
import {useScreenParams} from '@/routing/screen'
import {useIsHeld} from '@/routing/StayingScreen'
import {Modal} from '@/overlays/route-modal-contents/Modal'
import {useModal} from '@/overlays/route-modal/useModal'
import {CardActivationErrorEnum} from '@/store/cards/types'
import {useAppSelector} from '@/store/hooks'
import {activateCard} from '@/store/physicalCards/actions'
import {physicalCardsState} from '@/store/physicalCards/selectors'
import type {CardActivationError} from '@/store/physicalCards/types'
import {useServerAction} from '@/store/requests/useServerAction'

/** So many wrong codes lock the activation. */
const MAX_ATTEMPTS = 5

/** Tells why a code was refused, and at once when the card takes no more codes. `onTold` comes with each message. */
const useActivationRefusals = (cardId: string, onTold: () => void) => {
  const {t} = useTranslation(['manageCards', 'common'])
  const {displayMessenger} = useIntercom()
  const {openModal, closeModal} = useModal({name: 'ActivateCardErrorModal'})
  const attempts = useAppSelector((state) => physicalCardsState(state)[cardId]?.activationAttempts ?? 0)
  /** The count changes while the button still shows how its request ends; that is told afterwards. */
  const isTrying = useRef(false)

  const tell = (
    body: string | readonly string[],
    first = {label: t('common:tryAgain'), onPress: closeModal},
  ) => {
    // Comes before the modal opens, so the code is already being emptied when the message shows.
    onTold()
    openModal({
      component: (
        <ActivateCardErrorModal
          svg="GenericErrorIcon"
          title={t('activateCard.errorModals.incorrectActivationCode.title')}
          body={body}
          buttons={[first, {label: t('common:cancel'), theme: 'secondary', onPress: closeModal}]}
        />
      ),
    })
  }

  const tellLocked = () => {
    const contactSupport = () => {
      void displayMessenger()
      closeModal()
    }
    tell(t('activateCard.errorModals.lockedActivationCode.body', {returnObjects: true}), {
      label: t('common:contactSupport'),
      onPress: contactSupport,
    })
  }

  const watch = useEffectEvent(() => {
    // If the count goes from 4 to 5 while a request runs, the flag is set, nothing opens here, and
    // onRefused tells of the lock later. If the count is 5 on mount, the flag is false and the
    // modal opens at once.
    if (attempts >= MAX_ATTEMPTS && !isTrying.current) tellLocked()
  })
  // Runs on mount and on each change of the count. As an effect event, watch sees the values of
  // the latest render without being a dependency; tellLocked is a new function on each render, and
  // depending on it would reopen the modal again and again.
  useEffect(() => watch(), [attempts])

  const onRefused = (error: unknown) => {
    // Cleared first, so that a later change of the count is told by the effect again.
    isTrying.current = false
    const type = (error as Partial<CardActivationError> | undefined)?.type
    const {WRONG_PIN_CODE_LOCKED, WRONG_PIN_CODE_WARNING} = CardActivationErrorEnum
    if (type === WRONG_PIN_CODE_LOCKED || attempts >= MAX_ATTEMPTS) return tellLocked()
    const body = type === WRONG_PIN_CODE_WARNING ? 'body2' : 'body'
    tell(t(`activateCard.errorModals.incorrectActivationCode.${body}`))
  }

  return {
    onRefused,
    onAttempt: () => {
      isTrying.current = true
    },
  }
}

interface ActivateCardErrorModalProps {
  svg: SvgName
  title: string
  body: string | readonly string[]
  buttons: readonly ZuntoButtonProps[]
}

/**
 * Wrapping and flattening lets one string and a list take the same path: 'a' and ['a'] both become
 * ['a']. Paragraph texts and button labels are the keys, so neither may repeat within a modal.
 */
const ActivateCardErrorModal = ({svg, title, body, buttons}: ActivateCardErrorModalProps) => (
  <Modal.Card alignItems="center">
    <Svg source={svg} mb={30} />
    <Text variant="h2" accessibilityRole="header" textAlign="center">
      {title}
    </Text>
    {[body].flat().map((paragraph) => (
      <Text key={paragraph} variant="body1-book" textAlign="center" mt={15}>
        {paragraph}
      </Text>
    ))}
    <Box width="100%" mt={30} gap={10}>
      {buttons.map((button) => (
        <ZuntoButton key={button.label} {...button} />
      ))}
    </Box>
  </Modal.Card>
)

/**
 * Sets both the number of boxes and the length that the schema asks for. A code such as '12 4' has
 * the length 4 but fails the digits pattern.
 */
const PIN_CODE_LENGTH = 4

// A box that was emptied holds a blank, and each wrong code costs one of five attempts.
const schema = object({pinCode: string().required().length(PIN_CODE_LENGTH).matches(/^\d+$/)})

/** Takes the code that a physical card comes with. */
export const ActivateCard = () => {
  const {cardId} = useScreenParams('ActivateCard')
  const {t} = useTranslation(['manageCards', 'common'])
  const isHeld = useIsHeld()
  const request = useServerAction(activateCard)
  const form = useForm({
    initialValues: {pinCode: ''},
    schema,
    validateOnMount: true,
    onSubmit: ({pinCode}) => {
      // refusals is declared further down, which works because this runs on submit, after the
      // render has assigned it. The flag must be set before the request can change the count.
      refusals.onAttempt()
      return request.run({cardId, pinCode})
    },
  })
  const pinCode = useFormState(form, ({values}) => values.pinCode)
  const refusals = useActivationRefusals(cardId, () => form.setValue('pinCode', ''))

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Form form={form}>
        <PageCard>
          <PinCodeInput
            length={PIN_CODE_LENGTH}
            keyboardType="number-pad"
            value={pinCode}
            onChange={(code) => {
              // isHeld is asked at the moment of typing, not at render; while it says yes, the
              // input is dropped and the code stays as it was.
              if (!form.isHeld()) form.setValue('pinCode', code)
            }}
            onSubmitEditing={() => void form.submit()}
          />
          <Text variant="h2" accessibilityRole="header" textAlign="center" mt={30}>
            {t('activateCard.title')}
          </Text>
          <Text variant="body1-book" textAlign="center" mt={15} mb={30}>
            {t('activateCard.paragraph')}
          </Text>
          <SubmitButton
            label={t('common:activate')}
            request={request}
            onDone={() => replace('ActivateCardConfirmation')}
            onRefused={refusals.onRefused}
          />
          <ZuntoButton
            mt={10}
            theme="secondary"
            label={t('common:cancel')}
            disabled={isHeld}
            onPress={goBack}
          />
        </PageCard>
      </Form>
    </ScrollView>
  )
}
