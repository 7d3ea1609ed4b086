/*
 * Derives the addresses of both sets of terms from the configured origin, once, when the module is
 * first imported.
 */
import {Config} from './Config'

const ORIGIN = Config.ORIGIN ?? ''

export const APP_TERMS_BASE_URL = `${ORIGIN}/terms/app`
export const APP_TERMS_HTML_URL = `${APP_TERMS_BASE_URL}/html`
export const APP_TERMS_PDF_URL = `${APP_TERMS_BASE_URL}/pdf`

/** The bank's terms of the card. */
export const VQL_TERMS_BASE_URL = `${ORIGIN}/terms/vql`
export const VQL_TERMS_HTML_URL = `${VQL_TERMS_BASE_URL}/html`
export const VQL_TERMS_PDF_URL = `${VQL_TERMS_BASE_URL}/pdf`
