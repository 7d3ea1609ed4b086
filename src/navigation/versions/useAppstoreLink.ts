import {Platform} from 'react-native'
import {Config} from '@/core/config/Config'
import {links} from '@/platform/links'

/** Android tells only of web addresses, unasked, whether they can be opened; the store takes this one over. */
const storePage = () =>
  Platform.OS === 'android'
    ? `https://play.google.com/store/apps/details?id=${Config.ANDROID_STORE_ID}`
    : `itms-apps://apps.apple.com/us/app/id${Config.IOS_APP_ID}?mt=8`

/** Opens the application's page in the store, where there is a store. */
export const useAppstoreLink = () => ({
  handleAppStoreLink: async () => {
    const page = storePage()
    if (await links.canOpen(page)) await links.open(page)
  },
})
