/**
 * One address for everything that screens share. It only re-exports: modules of the application import each other
 * directly, so that none of them draws in all the others.
 */
export {PaddingView} from '@/design-system/components/PaddingView'
export {ZuntoButton} from '@/design-system/components/ZuntoButton'

export {AddressAutoCompleteInput} from './address-form/AddressAutoCompleteInput'
export {AddressForm} from './address-form/AddressForm'
export type {AddressComponent, PlaceDetails, PlaceSuggestion} from './address-form/places'
export {ButtonAmounts} from './amounts/ButtonAmounts'
export {AuthWebViewModal} from './bank-sign-in/AuthWebViewModal'
export {CardIconButton} from './cards/CardIconButton'
export {CardOption} from './cards/CardOption'
export {InfoCard} from './cards/InfoCard'
export {SuccessCard} from './cards/SuccessCard'
export {ZuntoLink} from './cards/ZuntoLink'
export {ChildrenCarouselHeader} from './carousel-header/ChildrenCarouselHeader'
export {CollapsibleItem} from './collapsible/CollapsibleItem'
export {ErrorMessage} from './ErrorMessage'
export {ChildSelector} from './family/ChildSelector'
export {ProfilesWithArrow} from './family/ProfilesWithArrow'
export {Confetti} from './feedback/Confetti'
export {CopyButton} from './feedback/CopyButton'
export {HelpPopover} from './feedback/HelpPopover'
export {MoreInfoButton} from './feedback/MoreInfoButton'
export {ModalSelectPicker} from './fields/ModalSelectPicker'
export {OptionsModal} from './fields/OptionsModal'
export {ZuntoAsyncCheckbox} from './fields/ZuntoAsyncCheckbox'
export {ZuntoCheckbox} from './fields/ZuntoCheckbox'
export {ZuntoDatePicker} from './fields/ZuntoDatePicker'
export {ZuntoInput} from './fields/ZuntoInput'
export {ZuntoRadioButton} from './fields/ZuntoRadioButton'
export {FormFlow} from './form-flow/FormFlow'
export type {IFormFlowComponentProps} from './form-flow/types'
export {TitleHeaderWithProgressBar} from './header/TitleHeaderWithProgressBar'
export {ItemSeparator} from './lists/ItemSeparator'
export {BulletList, IconBulletList, NumberedList} from './lists/markedLists'
export {ZuntoList} from './lists/ZuntoList'
export {AddCard} from './notice-cards/AddCard'
export {InformationMessage} from './notice-cards/InformationMessage'
export {NoActivityCard} from './notice-cards/NoActivityCard'
export {PasswordValidator} from './password/PasswordValidator'
export {PhoneNumber} from './PhoneNumber'
export {PinCodeInput} from './pin-code/PinCodeInput'
export {ProgressChart} from './progress/ProgressChart'
export {ProgressCircle} from './progress/ProgressCircle'
export {ProgressStepper} from './progress-stepper/ProgressStepper'
export type {IProgressStepperProps} from './progress-stepper/ProgressStepperContext'
export {ZuntoSearchableMultiSelector} from './searchable-selector/ZuntoSearchableMultiSelector'
export {ZuntoSearchableSelector} from './searchable-selector/ZuntoSearchableSelector'
export {ZuntoSwiper} from './swiper/ZuntoSwiper'
export {ZuntoCard} from './ZuntoCard'

export {DeviceDataContext} from '@/core/device-data/DeviceDataContext'
export {LanguageProvider} from '@/core/texts/LanguageProvider'
export {FeedbackReporter} from '@/feedback-reporter/FeedbackReporter'

export {AnimatedLogoContainer} from '@/overlays/animated-logo'
export {NetworkInfoOverlay, ServiceOutageBanner} from '@/overlays/banners'
export {BottomSheetProvider} from '@/overlays/bottom-sheet'
export {EmojiBubbleProvider} from '@/overlays/emoji-bubble'
export {withZLoader, ZLoaderContext, ZLoaderProvider, type IWithZLoaderProps} from '@/overlays/loader'
export {MessageBubbleProvider} from '@/overlays/message-bubble'
export {
  ChoicesModal,
  ConfirmationModal,
  DismissableModal,
  ErrorModal,
  InformationModal,
} from '@/overlays/modal-contents'
export {
  ConfirmExitModal,
  GenericErrorModal,
  LockCardErrorModal,
  MailingAddressConfirmedModal,
  MailingAddressConfirmedModalContent,
  Modal,
  ModalHeader,
  useConfirmExitModal,
} from '@/overlays/modal-kit'
export {ModalProvider, withModal, type IWithModalProps} from '@/overlays/modal-slot'
export {PrivacyOverlay} from '@/overlays/privacy'
export {ToastProvider} from '@/overlays/toast'

export {Header} from '@/navigation/header/Header'
export {DeepLinkContext, DeepLinkProvider} from '@/navigation/links/DeepLinkProvider'
export {BottomTabBar} from '@/navigation/tab-bar/BottomTabBar'
export {withCodePush} from '@/navigation/updates/withCodePush'

export {BiometricModal} from '@/screens/session/biometrics/BiometricModal'
export {useBiometricExceptionModal} from '@/screens/session/biometrics/useBiometricExceptionModal'
export {useBiometricIntroductionModal} from '@/screens/session/biometrics/useBiometricIntroductionModal'
export {useBiometricOfflineModal} from '@/screens/session/biometrics/useBiometricOfflineModal'
export {DeviceDataProvider} from '@/screens/session/device-data/DeviceDataProvider'
export {TutorialsSlider} from '@/screens/settings/tutorials/TutorialsSlider'
export {ZuntoTutorialCard} from '@/screens/settings/tutorials/ZuntoTutorialCard'
export {ZuntoTutorialModal} from '@/screens/settings/tutorials/ZuntoTutorialModal'
export {NotificationCountProvider} from '@/screens/wallet/notifications/NotificationCountProvider'
