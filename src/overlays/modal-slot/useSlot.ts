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

const closed = {isOpen: false, name: '', component: null as ReactElement | null, options: defaultOptions}

const trackVisibility = (name: string, state: 'opened' | 'closed') =>
  analyticsService.trackEvent('modal_visibility_changed', {name, state})

export const useSlot = () => {
  const [slot, setSlot] = useState(closed)
  /** The modal that the slot holds, or held last. A new one is a new object, also under the same name. */
  const modal = useRef({name: ''})

  useEffect(() => addModalBreadcrumb(slot.isOpen), [slot.isOpen])

  const openModal: ModalSlot['openModal'] = ({name, component, config}) => {
    modal.current = {name}
    setSlot(({options}) => ({isOpen: true, name, component, options: {...options, ...config}}))
    trackVisibility(name, 'opened')
  }

  const closeModal: ModalSlot['closeModal'] = (options) => {
    const target = modal.current
    if (options?.name && options.name !== target.name) return

    const close = () => {
      if (modal.current !== target) return
      setSlot(closed)
      trackVisibility(target.name, 'closed')
    }
    if (options?.overridInteractionManager) close()
    else runAfterInteractions(close)
  }

  return {...slot, openModal, closeModal}
}
