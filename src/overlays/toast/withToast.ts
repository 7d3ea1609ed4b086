/*
 * Gives a component the toast controls as props, for code that can't call a hook.
 */
import {withContextProps} from '../withContextProps'
import {ToastContext} from './ToastContext'

export const withToast = withContextProps(ToastContext)
