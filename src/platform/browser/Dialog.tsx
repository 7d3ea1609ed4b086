/*
 * Puts a modal question on the page, with a title, an optional message and the controls that come
 * as children. It opens as soon as it is mounted and closes when it is unmounted. Escape, the back
 * button and a cancelling of the questions all lead to the same onCancel, after which it is for
 * the owner to stop rendering it.
 */
import {useEffect, useEffectEvent, useId, useLayoutEffect, useRef} from 'react'
import type {ReactNode} from 'react'
import {backButton} from '../backButton/index.web'
import {onQuestionsCancelled} from '../questions'
import {face} from './face'

interface DialogProps {
  title: string
  message?: string
  isDark?: boolean
  isAlert?: boolean
  /** Escape was pressed, or the browser's back button. */
  onCancel: () => void
  children: ReactNode
}

const card = (isDark: boolean) =>
  ({
    width: 'min(300px, calc(100vw - 48px))',
    boxSizing: 'border-box',
    padding: 20,
    border: 'none',
    borderRadius: 15,
    ...face.plain,
    color: isDark ? '#fff' : '#000',
    background: isDark ? '#242424' : '#fff',
    colorScheme: isDark ? 'dark' : 'light',
    boxShadow: '0 12px 40px rgba(0, 0, 0, 0.3)',
  }) as const

/** The browser's own modal dialog: it lies above everything and keeps the focus inside. */
export function Dialog({title, message, isDark = false, isAlert = false, onCancel, children}: DialogProps) {
  const dialog = useRef<HTMLDialogElement>(null)
  const id = useId()

  // Closed while it is still in the page, it gives the focus back.
  useLayoutEffect(() => {
    const element = dialog.current
    // showModal throws on an element outside the page, so it has to wait for this effect, which
    // runs after the insertion and before anything is painted.
    element?.showModal()
    return () => element?.close()
  }, [])

  // Calls the onCancel of the latest render, so both subscriptions below can be made once and
  // outlive a change of the callback.
  const cancel = useEffectEvent(onCancel)
  useEffect(() => onQuestionsCancelled(() => cancel()), [])
  useEffect(
    () =>
      backButton.subscribe(() => {
        cancel()
        return true
      }),
    [],
  )

  return (
    <dialog
      ref={dialog}
      role={isAlert ? 'alertdialog' : 'dialog'}
      aria-labelledby={`${id}title`}
      aria-describedby={message ? `${id}message` : undefined}
      style={card(isDark)}
      onKeyDown={(event) => event.stopPropagation()}
      onCancel={(event) => {
        // Otherwise the browser would close the element by itself while React still renders it.
        event.preventDefault()
        onCancel()
      }}
    >
      <h2
        id={`${id}title`}
        style={{...face.bold, margin: 0, fontSize: 16, lineHeight: '21px', textAlign: 'center'}}
      >
        {title}
      </h2>
      {message ? (
        <p
          id={`${id}message`}
          style={{margin: '8px 0 0', fontSize: 14, lineHeight: '20px', textAlign: 'center'}}
        >
          {message}
        </p>
      ) : null}
      {children}
    </dialog>
  )
}
