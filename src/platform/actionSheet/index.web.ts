/*
 * Shows the choices in the browser's alert, with the cancelling one moved to the end.
 */
import {showAlert, type AlertButton} from '../alert'
import type {ShowActionSheet} from './types'

const isCancel = ({style}: AlertButton) => style === 'cancel'

export const showActionSheet: ShowActionSheet = (title, choices) => {
  // Sorting a copy spares the caller's array, and the stable sort keeps the other choices in
  // order: Cancel, Choose, Delete becomes Choose, Delete, Cancel.
  const cancelLast = [...choices].sort((one, other) => Number(isCancel(one)) - Number(isCancel(other)))
  showAlert(title, undefined, cancelLast, {cancelable: true})
}
