import {Config} from '@/core/config/Config'

const [, area, exchange, line] = Config.SUPPORT_PHONE.match(/(\d{3})(\d{3})(\d{4})$/) ?? []
const shownNumber = line ? `+1(${area}) ${exchange}-${line}` : Config.SUPPORT_PHONE

/** Stands inside texts; the screens that draw them make the span dial. */
export const supportPhoneLink = `<hyperlink phone="${Config.SUPPORT_PHONE}">${shownNumber}</hyperlink>`
