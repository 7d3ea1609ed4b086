import {useEffect, useRef, useState, type ReactElement} from 'react'
import {addModalBreadcrumb} from '@/core/tracking/breadcrumbs'
import {runAfterInteractions} from '@/platform/interactions'
import {analyticsService} from '@/services/analytics/analyticsService'
import type {ModalOptions, ModalSlot} from './ModalContext'

const defaultOptions: ModalOptions = {
  isStatic: false,
  customStyles: false,
  animationType: 'fade',
  presentationStyle: 'overFullScreen',
  transparent: true,
}

/** A new modal is a new object, also under the same name. */
const noModal = {name: ''}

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
    const modal = {name}
    current.current = modal
    setSlot(({options}) => ({isOpen: true, modal, component, options: {...options, ...config}}))
    trackVisibility(name, 'opened')
  }

  const closeModal: ModalSlot['closeModal'] = (options) => {
    const target = current.current
    if (options?.name && options.name !== target.name) return

    const close = () => {
      if (current.current !== target) return
      setSlot(closed)
      trackVisibility(target.name, 'closed')
    }
    if (options?.overridInteractionManager) close()
    else runAfterInteractions(close)
  }

  return {...slot, openModal, closeModal}
}
