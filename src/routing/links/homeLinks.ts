import {ZuntoDeepLinkEnum} from './DeepLinkProvider'

/** The deferred actions that wait for somebody's home screen. */
export const HOME_LINKS = [ZuntoDeepLinkEnum.ENROLL_BIOMETRIC, ZuntoDeepLinkEnum.NAVIGATION]
