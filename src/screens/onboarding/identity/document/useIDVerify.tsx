/*
 * Sends the captured pictures for checking while a loader moves, and then goes on or explains the
 * refusal. An effect starts one run each time the page shows or the attempt number grows. A
 * success plays the loader to its end, stores the answer and turns the page; a failure stops the
 * loader and leads to a modal or the failure screen. Answers that arrive after the page was left
 * or the session ended are ignored.
 */
import {Animated} from 'react-native'
import {useEffect, useEffectEvent, useState} from 'react'
import {navigate} from '@/routing/navigation'
import {defaultErrorContent} from '@/overlays/modal-contents/defaultErrorContent'
import {ErrorModal} from '@/overlays/modal-contents/ErrorModal'
import type {ErrorModalContent} from '@/overlays/modal-contents/types'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {device} from '@/platform/device'
import {useIDVExit} from '@/screens/session/sign-out/useLogout'
import {useAppDispatch, useAppSelector} from '@/store/hooks'
import {bodyOf} from '@/store/http/RequestFailure'
import {countSignOuts} from '@/store/http/tokens'
import {getCurrentUserMemberId} from '@/store/members/selectors'
import {verifyIDV, type IDVVerifyRequest, type IDVVerifyResponse} from '@/store/parent/idv'
import {KYC_USER_ERROR_STATES} from '../kycErrors'
import type {DocumentStepProps, IDVFormData} from './types'
import {useResetIDVFlow} from './useResetIDVFlow'

/** The share of the drawing that shows waiting; the rest is its end. */
const LOADER_LOOP_BACK_POINT = 0.7
/**
 * Milliseconds for one move, whatever its distance: waiting takes 3 seconds up to 0.7 and 3 back
 * to 0, and the end takes 3 seconds from wherever the loader is.
 */
const LOADER_ANIMATION_DURATION = 3000

const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {toValue, duration: LOADER_ANIMATION_DURATION, useNativeDriver: false})

const componentAnimations = {
  /** To and fro until something else moves the value. */
  animateIn: (value: Animated.Value) =>
    Animated.loop(Animated.sequence([move(value, LOADER_LOOP_BACK_POINT), move(value, 0)])).start(),
  /** `onEnd` isn't called when the way there is cut short. */
  animateOut: (value: Animated.Value, onEnd: () => void) =>
    move(value, 1).start(({finished}) => finished && onEnd()),
}

const IDVValidationErrorTypes = {
  AGE_REQUIREMENT_NOT_MET: 'AGE_REQUIREMENT_NOT_MET',
  INVALID_DATA: 'INVALID_DATA',
  MAX_INVALID_ATTEMPTS: 'MAX_INVALID_ATTEMPTS',
} as const
const {AGE_REQUIREMENT_NOT_MET, INVALID_DATA, MAX_INVALID_ATTEMPTS} = IDVValidationErrorTypes

const {uhoh} = defaultErrorContent

/**
 * The type comes from the chosen path, not from formData.documentType: after a licence scan that
 * field holds the back, the side captured last.
 */
const formatVerifyIDVDataPayload = async (
  {consent, frontImage, barcode, selfieImage}: IDVFormData,
  documentType: string,
): Promise<IDVVerifyRequest> => ({
  deviceId: await device.getId(),
  documentType,
  consent,
  frontImage,
  barcode,
  selfieImage,
})

/**
 * Explicit undefined values, so that merging them into the form data overwrites the pictures
 * instead of leaving them in memory.
 */
const noPictures = {frontImage: undefined, barcode: undefined, selfieImage: undefined}

/** Tells what to do next after a refusal. */
const useRefusal = ({addToFormData}: Pick<DocumentStepProps, 'addToFormData'>) => {
  const {openModal} = useModalSlot()
  const {resetIDVFlow} = useResetIDVFlow()
  const {logoutAndExit} = useIDVExit()

  // An unmet age requirement leaves only the logout; any other type, or none, gets the general
  // message with a button that starts the flow again.
  const contentFor = (type?: string): ErrorModalContent =>
    type === AGE_REQUIREMENT_NOT_MET
      ? {...KYC_USER_ERROR_STATES[type], button: {label: 'Logout', onPress: () => void logoutAndExit()}}
      : {...uhoh, button: {...uhoh.button, onPress: resetIDVFlow}}

  return (failure: unknown) => {
    // A failure without a body, such as one that never reached the server, has no type and falls
    // through to the general message.
    const {type} = (bodyOf(failure) ?? {}) as {type?: string}
    if (type === INVALID_DATA || type === MAX_INVALID_ATTEMPTS) {
      // They won't be sent again.
      addToFormData(noPictures)
      // Returns before the modal is built, so the parent gets either the failure screen or a
      // modal, not both.
      return navigate('IDVFailedScreen', {hasMaxFailedAttempt: type === MAX_INVALID_ATTEMPTS})
    }
    const content = contentFor(type)
    openModal({name: content.title, component: <ErrorModal {...content} />, config: {isStatic: true}})
  }
}

interface Verification extends Pick<
  DocumentStepProps,
  'formData' | 'verificationPath' | 'isPageShowing' | 'goToNextPage' | 'addToFormData'
> {
  loaderAnimatedValue: Animated.Value
}

/** Has what was captured checked as soon as the page shows. Whoever leaves the page hears no more of it. */
export const useIDVerify = ({
  loaderAnimatedValue: loader,
  formData,
  verificationPath,
  isPageShowing,
  goToNextPage,
  addToFormData,
}: Verification) => {
  const dispatch = useAppDispatch()
  const memberId = useAppSelector(getCurrentUserMemberId)
  const explain = useRefusal({addToFormData})
  // The two counters tell whether the current run has failed. At first 1 and 0 differ; when run 1
  // fails both are 1; trying again makes the attempt 2, so they differ once more and the effect
  // below runs anew.
  const [attempt, setAttempt] = useState(1)
  const [failedAttempt, setFailedAttempt] = useState(0)

  // Reads the form data at the moment of sending. Being an effect event, it keeps formData out of
  // the effect's dependencies, so storing an answer doesn't send the pictures again. A failure to
  // get the device id rejects as well and is handled like a refusal.
  const verify = useEffectEvent(async () =>
    dispatch(verifyIDV(memberId, await formatVerifyIDVDataPayload(formData, verificationPath))),
  )
  // Stores the answer and drops the pictures in one step, before the next page needs the extracted
  // data.
  const goOn = useEffectEvent(({idvId, data}: IDVVerifyResponse) => {
    addToFormData({idvId, extractedData: data?.extractedData, ...noPictures})
    goToNextPage()
  })
  // Other failures than the two handled in useRefusal keep the pictures, so another attempt can
  // send them again.
  const stop = useEffectEvent((failure: unknown) => {
    loader.stopAnimation()
    setFailedAttempt(attempt)
    explain(failure)
  })

  useEffect(() => {
    if (!isPageShowing) return
    let hasLeft = false
    // Compared again when the answer comes: a changed count means that someone signed out in
    // between, and the answer belongs to the old session.
    const signOutsBefore = countSignOuts()
    const isHere = () => !hasLeft && countSignOuts() === signOutsBefore
    componentAnimations.animateIn(loader)
    verify().then(
      (answer) => isHere() && componentAnimations.animateOut(loader, () => goOn(answer)),
      (failure) => isHere() && stop(failure),
    )
    // Stopping the loader also cuts short its way to the end; that move then reports that it
    // didn't finish, and goOn isn't called for a page that was left.
    return () => {
      hasLeft = true
      loader.stopAnimation()
    }
  }, [isPageShowing, attempt, loader])

  // Two presses within one render both set the same number, so they start one new run, not two.
  return {hasFailed: failedAttempt === attempt, tryAgain: () => setAttempt(attempt + 1)}
}
