import {createInstance} from 'i18next'
import {initReactI18next} from 'react-i18next'
import {getLanguages} from '@/platform/languages'
import {enResources} from './enResources'

export const resources = {en: enResources}

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: typeof enResources
    defaultNS: 'common'
  }
}

const fallbackLanguage = 'en'
const languages = Object.keys(resources)

/** The first of the person's languages that we have, a regional one counting as its language. */
export const findBestLanguage = () =>
  getLanguages()
    .flatMap((language) => [language, language.split('-')[0]])
    .find((tag) => languages.includes(tag))

export const i18n = createInstance()

/** In a text with spans, nothing of what people have written may count as a placeholder or as a span. */
const escape = (value: string) => value.replace(/\W/g, (sign) => `&#${sign.charCodeAt(0)};`)
const unescape = (text: string) => text.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(Number(code)))

export const startI18n = () => {
  i18n.use(initReactI18next).init({
    lng: findBestLanguage() ?? fallbackLanguage,
    fallbackLng: fallbackLanguage,
    resources,
    nsSeparator: ':',
    keySeparator: '.',
    interpolation: {escapeValue: false, escape},
    react: {unescape},
    // A group that is read whole is filled in by whoever draws its texts.
    missingInterpolationHandler: (_text, [placeholder], options) =>
      options.returnObjects ? placeholder : '',
    initAsync: false,
  })
}

/** The lookup for code that is no screen; nothing before the texts are set up. */
export const geti18nClient = () => (i18n.isInitialized ? i18n.t : undefined)
