/*
 * Renders its children as they are, without providing any context.
 */
import type {PropsWithChildren} from 'react'

export const DeviceDataProvider = ({children}: PropsWithChildren) => children
