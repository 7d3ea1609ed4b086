import {settings} from '@/core/config/settings'

const [, area, exchange, line] = settings.SUPPORT_PHONE.match(/(\d{3})(\d{3})(\d{4})$/) ?? []
const shownNumber = line ? `+1(${area}) ${exchange}-${line}` : settings.SUPPORT_PHONE

/** Stands inside texts; the screens that draw them make the span dial. */
export const supportPhoneLink = `<hyperlink phone="${settings.SUPPORT_PHONE}">${shownNumber}</hyperlink>`
