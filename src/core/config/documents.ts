import {Config} from './Config'

export const APP_TERMS_PDF_URL = `${Config.ORIGIN ?? ''}/terms/app/pdf`
