/*
 * Starts the app: loads the locale setup first, then turns on layout animation and error tracking
 * before registering the root. Where a `document` exists, it also mounts the root there.
 */
import '@/core/LocaleSetup'
import {AppRegistry} from 'react-native'
import {appRegistration} from '@/core/appRegistration'
import {Config} from '@/core/config/Config'
import {errorTracking} from '@/platform/errorTracking'
import {layoutAnimation} from '@/platform/layoutAnimation'
import {Root} from './Root'

layoutAnimation.enable()
errorTracking.start(Config.SENTRY_DSN)
AppRegistry.registerComponent(appRegistration.name, () => Root)

if (typeof document !== 'undefined') {
  AppRegistry.runApplication(appRegistration.name, {rootTag: document.getElementById('root')})
}
