/*
 * Starts the application: sets up the platform's services, then registers Root as its component.
 * The locale setup is imported first, so that it has run before any other module here is
 * evaluated.
 */
import './LocaleSetup'
import {AppRegistry} from 'react-native'
import {appRegistration} from './appRegistration'
import {Config} from '@/core/config/Config'
import {images} from '@/design-system/assets/images'
import {errorTracking} from '@/platform/errorTracking'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {keepAtHand} from '@/platform/pictures'
import {supportChat} from '@/platform/supportChat'
import {Root} from './Root'

layoutAnimation.enable()
// What leads back, out, and away from an error.
keepAtHand(() => [images.left, images.closeIconNew, images.closeIcon, images.errorRed])
errorTracking.start(Config.SENTRY_DSN)
supportChat.start({
  appId: Config.SUPPORT_CHAT_APP_ID,
  androidApiKey: Config.SUPPORT_CHAT_ANDROID_KEY,
  iosApiKey: Config.SUPPORT_CHAT_IOS_KEY,
})
AppRegistry.registerComponent(appRegistration.name, () => Root)

// Only a browser has a document; there the registered component must be mounted by hand.
if (typeof document !== 'undefined') {
  AppRegistry.runApplication(appRegistration.name, {rootTag: document.getElementById('root')})
}
