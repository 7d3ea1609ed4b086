import appConfig from '../app.config'
import type {World} from './worlds/World'

export interface Phone {
  os: 'android' | 'ios'
  width: number
  height: number
  /** How high its clock and its bottom bar are. */
  top: number
  bottom: number
}

/** The phones that a browser can show Zunto on, by the names that the build setting `PHONE` takes. */
export const phones = {
  iphone: {os: 'ios', width: 390, height: 844, top: 47, bottom: 34},
  'iphone-large': {os: 'ios', width: 430, height: 932, top: 59, bottom: 34},
  'iphone-small': {os: 'ios', width: 375, height: 667, top: 20, bottom: 0},
  android: {os: 'android', width: 390, height: 844, top: 32, bottom: 48},
  'android-small': {os: 'android', width: 360, height: 640, top: 24, bottom: 48},
} satisfies Record<string, Phone>
type PhoneName = keyof typeof phones

/** The one that this world's pages are drawn for. Without one they are a browser's. */
export const phoneOf = ({settings}: World): Phone | undefined => {
  const name = settings.PHONE ?? appConfig.extra?.settings.PHONE
  if (!name) return undefined
  if (name in phones) return phones[name as PhoneName]
  throw new Error(`No phone is called "${name}". There are: ${Object.keys(phones).join(', ')}.`)
}
