import type {ErrorModalContent} from './types'

type StockContent = Readonly<ErrorModalContent & {body: string}>

/** Stock contents of the error modal. They are frozen: lay your own fields over a copy. */
export const defaultErrorContent: Readonly<Record<'uhoh' | 'serviceUnavailable', StockContent>> =
  Object.freeze({
    uhoh: Object.freeze({
      svgSource: 'ErrorCloud',
      title: 'Uh oh!',
      body: 'Looks like something went wrong.\nPlease try again.',
      button: Object.freeze({label: 'Try Again'}),
    }),
    serviceUnavailable: Object.freeze({
      svgSource: 'ErrorX',
      title: 'Sorry',
      body: 'This service is currently unavailable. We apologize for any inconvenience this has caused. Please check back in later.',
      button: Object.freeze({label: 'Close'}),
    }),
  })
