/*
 * Opens each alert in a React root of its own, appended to the body, so it can be called from
 * outside any component.
 */
import {createRoot} from 'react-dom/client'
import {AlertDialog} from './AlertDialog'
import type {ShowAlert} from './types'

export type {AlertButton} from './types'

export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const place = document.body.appendChild(document.createElement('div'))
  const root = createRoot(place)
  // The alert is taken down before the handler runs, so a handler may open the next alert at once.
  const close = (then?: () => void) => {
    root.unmount()
    place.remove()
    then?.()
  }
  root.render(
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons?.length ? buttons : [{text: 'OK'}]}
      onChoose={(button) => close(button.onPress)}
      onDismiss={() => options?.cancelable && close(options.onDismiss)}
    />,
  )
}
