export {PrivacyOverlay} from './PrivacyOverlay'
