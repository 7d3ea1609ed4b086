import {useEffect, useState, useRef, type ReactElement} from 'react'
import {Platform} from 'react-native'
import {addModalBreadcrumb} from '@/core/tracking/breadcrumbs'
import {runAfterInteractions} from '@/platform/interactions'
import {useIsWindowOpen} from '@/platform/windows'
import {analyticsService} from '@/core/analytics/analyticsService'
import type {ModalOptions, ModalSlot} from './ModalContext'

/** Longer than any fade; a window that never came up doesn't tell that it has gone. */
const LONGEST_FADE = 700

/**
 * iPhones ignore a window that is opened while the last one still fades out, or while a screen's own window is
 * there: it waits for their end. Once open, it may itself hold such a window. Browsers draw a window above those that
 * were made before it: each opening makes a new one, by its `turn`.
 */
export const useWindowTurn = (isOpen: boolean) => {
  const [wasOpen, setWasOpen] = useState(isOpen)
  const [isFading, setFading] = useState(false)
  const [turn, setTurn] = useState(0)
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen)
    if (!isOpen && Platform.OS === 'ios') setFading(true)
    if (isOpen && Platform.OS === 'web') setTurn(turn + 1)
  }

  useEffect(() => {
    if (!isFading) return
    const end = setTimeout(() => setFading(false), LONGEST_FADE)
    return () => clearTimeout(end)
  }, [isFading])

  const isAnotherOpen = useIsWindowOpen()
  const [wasVisible, setWasVisible] = useState(false)
  const isVisible = isOpen && !isFading && (wasVisible || !isAnotherOpen)
  if (wasVisible !== isVisible) setWasVisible(isVisible)

  return {turn, isVisible, isGone: !isOpen && !isFading, onFaded: () => setFading(false)}
}

const defaultOptions: ModalOptions = {
  isStatic: false,
  customStyles: false,
  animationType: 'fade',
  presentationStyle: 'overFullScreen',
  transparent: true,
}

/** A modal under the name of the one before it is still another one. */
const noModal = {name: '', key: 0, openedAt: 0}

const closed = {
  isOpen: false,
  modal: noModal,
  component: null as ReactElement | null,
  options: defaultOptions,
}

const trackVisibility = (name: string, state: 'opened' | 'closed') =>
  analyticsService.trackEvent('modal_visibility_changed', {name, state})

export const useSlot = () => {
  const [slot, setSlot] = useState(closed)
  /** The modal that the slot holds, or held last. */
  const current = useRef(noModal)

  useEffect(() => addModalBreadcrumb(slot.isOpen), [slot.isOpen])

  const openModal: ModalSlot['openModal'] = ({name, component, config}) => {
    const modal = {name, key: current.current.key + 1, openedAt: Date.now()}
    current.current = modal
    setSlot(({isOpen, options}) => ({
      isOpen: true,
      modal,
      component,
      options: {...(isOpen ? options : defaultOptions), ...config},
    }))
    trackVisibility(name, 'opened')
  }

  const closeModal: ModalSlot['closeModal'] = (given) => {
    const target = current.current
    // Handed over as somebody's callback, it may be given a function, whose own name means nothing here.
    const options = typeof given === 'function' ? undefined : given
    if (options?.name && options.name !== target.name) return

    const close = () => {
      if (current.current !== target) return
      // The window draws the modal until it has faded out.
      setSlot((slot) => ({...slot, isOpen: false}))
      trackVisibility(target.name, 'closed')
    }
    if (options?.overridInteractionManager) close()
    else runAfterInteractions(close)
  }

  return {...slot, openModal, closeModal}
}
