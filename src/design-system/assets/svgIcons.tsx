/*
 * Gives each vector drawing a key under which its React component can be fetched. A read such as
 * svgIcons.LogoZ runs a getter, which requires one module from the drawings folder and returns its
 * default export; the component then takes the DrawingProps, whose size and colour override what
 * the drawing has by itself. The names come from svgNames, which fixes both the set of keys
 * through the type and their order through a test. Every key equals the name of its file, so a
 * drawing can be found directly from the place that uses it.
 */
import type {ComponentType} from 'react'
import type {DrawingProps} from './drawing'
import type {svgNames} from './names'

/**
 * The union follows the list in names. Adding a name there makes the compiler ask for a getter
 * here, and removing one turns its getter into an error.
 */
export type SvgName = (typeof svgNames)[number]

/** The vector drawings by their names; each is loaded when it is first asked for. Written by art/make-drawings.ts. */
export const svgIcons: Readonly<Record<SvgName, ComponentType<DrawingProps>>> = {
  // The position matters: a test compares Object.keys of this table with svgNames in order. An
  // entry in the wrong place compiles and fails only there. Object.keys does not run the getters,
  // so listing the names loads no drawing.
  get YellowStarIcon() {
    // The drawing modules use a default export and require returns the whole module, hence the
    // .default. Without it the caller would get an object that React cannot render, and the
    // compiler would not notice, because require is typed as any.
    return require('./drawings/YellowStarIcon').default
  },
  get AddFunds() {
    return require('./drawings/AddFunds').default
  },
  get BurgerVertical() {
    return require('./drawings/BurgerVertical').default
  },
  get CalendarIcon() {
    return require('./drawings/CalendarIcon').default
  },
  get CashBundle() {
    return require('./drawings/CashBundle').default
  },
  get CoinIntoWallet() {
    return require('./drawings/CoinIntoWallet').default
  },
  // The drawing has its own lime and black and no part in the current colour, so a colour in the
  // style does not repaint it.
  get CheckMark() {
    return require('./drawings/CheckMark').default
  },
  // Painted in currentColor. The tests use it to show that a red style makes it red and that it is
  // black when no colour is given.
  get ChevronDown() {
    return require('./drawings/ChevronDown').default
  },
  get ChevronUp() {
    return require('./drawings/ChevronUp').default
  },
  get ChevronRight() {
    return require('./drawings/ChevronRight').default
  },
  get Dice() {
    return require('./drawings/Dice').default
  },
  get ChildNotSignedIn() {
    return require('./drawings/ChildNotSignedIn').default
  },
  get EmailIcon() {
    return require('./drawings/EmailIcon').default
  },
  get ErrorCloud() {
    return require('./drawings/ErrorCloud').default
  },
  get ErrorX() {
    return require('./drawings/ErrorX').default
  },
  get Funds() {
    return require('./drawings/Funds').default
  },
  get GenericErrorIcon() {
    return require('./drawings/GenericErrorIcon').default
  },
  get HowToBuyInStore() {
    return require('./drawings/HowToBuyInStore').default
  },
  get HowToUseSmartCard() {
    return require('./drawings/HowToUseSmartCard').default
  },
  // The Earn, Home, Spend and Wallet tab drawings use currentColor for outline and solid parts
  // alike, so a single style colour repaints the whole icon and a selected tab needs no second
  // file.
  get IconEarnTab() {
    return require('./drawings/IconEarnTab').default
  },
  get IconHomeTab() {
    return require('./drawings/IconHomeTab').default
  },
  get IconSpendTab() {
    return require('./drawings/IconSpendTab').default
  },
  get IconWalletTab() {
    return require('./drawings/IconWalletTab').default
  },
  get IconPlayTab() {
    return require('./drawings/IconPlayTab').default
  },
  get LockCardActive() {
    return require('./drawings/LockCardActive').default
  },
  get UnlockCardActive() {
    return require('./drawings/UnlockCardActive').default
  },
  get LightBulb() {
    return require('./drawings/LightBulb').default
  },
  // The capital A in InActive is part of both the key and the file name, so keep it when looking
  // for either.
  get LockCardInActive() {
    return require('./drawings/LockCardInActive').default
  },
  get LoginLock() {
    return require('./drawings/LoginLock').default
  },
  // The path is laid out in a box of 120 units and shown at 50, so its outline of 5.5 comes out
  // about 2.3 wide. Person, Pending and YellowStarIcon are scaled in the same way.
  get LogoZ() {
    return require('./drawings/LogoZ').default
  },
  get TavoOfferLogoIcon() {
    return require('./drawings/TavoOfferLogoIcon').default
  },
  get ZuntoLogoVertical() {
    return require('./drawings/ZuntoLogoVertical').default
  },
  // By itself 200 by 50. Given only a width of '100%', it gets an aspectRatio of 4 in place of a
  // fixed height, which the tests check on this drawing.
  get ZuntoLogoHorizontal() {
    return require('./drawings/ZuntoLogoHorizontal').default
  },
  get ParentChildIllustration() {
    return require('./drawings/ParentChildIllustration').default
  },
  get ParentControlsCarousel() {
    return require('./drawings/ParentControlsCarousel').default
  },
  get Person() {
    return require('./drawings/Person').default
  },
  get PlusSignBlackBackground() {
    return require('./drawings/PlusSignBlackBackground').default
  },
  get Pending() {
    return require('./drawings/Pending').default
  },
  get NotificationFailure() {
    return require('./drawings/NotificationFailure').default
  },
  get NotificationLockedCard() {
    return require('./drawings/NotificationLockedCard').default
  },
  get NotificationPlay() {
    return require('./drawings/NotificationPlay').default
  },
  get NotificationReaction() {
    return require('./drawings/NotificationReaction').default
  },
  get NotificationSignUp() {
    return require('./drawings/NotificationSignUp').default
  },
  get NotificationTask() {
    return require('./drawings/NotificationTask').default
  },
  get NotificationTaskOverdue() {
    return require('./drawings/NotificationTaskOverdue').default
  },
  get NotificationUnlockedCard() {
    return require('./drawings/NotificationUnlockedCard').default
  },
  get NotificationMoneyMovement() {
    return require('./drawings/NotificationMoneyMovement').default
  },
  get NotificationChildTransaction() {
    return require('./drawings/NotificationChildTransaction').default
  },
  get NotificationInteracLoadRequest() {
    return require('./drawings/NotificationInteracLoadRequest').default
  },
  get OnboardingInterstitialBackground() {
    return require('./drawings/OnboardingInterstitialBackground').default
  },
  get RealLifeMoneyManagement() {
    return require('./drawings/RealLifeMoneyManagement').default
  },
  get SendMoney() {
    return require('./drawings/SendMoney').default
  },
  // A drawing of its own, not SendMoney in another colour; the caller picks the key that fits the
  // state.
  get SendMoneyDisabled() {
    return require('./drawings/SendMoneyDisabled').default
  },
  get SettingsAboutContactUs() {
    return require('./drawings/SettingsAboutContactUs').default
  },
  get SettingsAboutFaq() {
    return require('./drawings/SettingsAboutFaq').default
  },
  get SettingsAbout() {
    return require('./drawings/SettingsAbout').default
  },
  get SettingsAboutHowToGreen() {
    return require('./drawings/SettingsAboutHowToGreen').default
  },
  get SettingsAboutHowToYellow() {
    return require('./drawings/SettingsAboutHowToYellow').default
  },
  get SettingsAboutPrivacyPolicy() {
    return require('./drawings/SettingsAboutPrivacyPolicy').default
  },
  get SettingsAboutZuntoTerms() {
    return require('./drawings/SettingsAboutZuntoTerms').default
  },
  get SettingsAboutVQLTerms() {
    return require('./drawings/SettingsAboutVQLTerms').default
  },
  get SettingsAboutVersionsAndUpdates() {
    return require('./drawings/SettingsAboutVersionsAndUpdates').default
  },
  get SettingsChangePassword() {
    return require('./drawings/SettingsChangePassword').default
  },
  get SettingsChat() {
    return require('./drawings/SettingsChat').default
  },
  get SettingsHelp() {
    return require('./drawings/SettingsHelp').default
  },
  get SettingsInviteChild() {
    return require('./drawings/SettingsInviteChild').default
  },
  get SettingsLogout() {
    return require('./drawings/SettingsLogout').default
  },
  get SettingsProfile() {
    return require('./drawings/SettingsProfile').default
  },
  // Spelt Vist in the key and in the file name. The tests hold the keys to svgNames, so a change
  // of spelling has to be made in the list, the key, the path and the file together.
  get SettingsVistOurHelpCentre() {
    return require('./drawings/SettingsVistOurHelpCentre').default
  },
  get SettingsWallet() {
    return require('./drawings/SettingsWallet').default
  },
  get SettingsSubscription() {
    return require('./drawings/SettingsSubscription').default
  },
  get SettingsLegal() {
    return require('./drawings/SettingsLegal').default
  },
  get TeachYourKidsCarousel() {
    return require('./drawings/TeachYourKidsCarousel').default
  },
  // Keys that begin with a small letter need care in JSX, where a small-letter tag is taken for a
  // built-in element. Put the component in a capitalised variable first, as the tests do with
  // Drawing, or write the tag as svgIcons.completedGreenCheckMark.
  get completedGreenCheckMark() {
    return require('./drawings/completedGreenCheckMark').default
  },
  get NotificationChildSignUpReminderParent() {
    return require('./drawings/NotificationChildSignUpReminderParent').default
  },
  get AlertIDError() {
    return require('./drawings/AlertIDError').default
  },
  // lottieAnimations uses the same key for a function that loads an animation document; this one
  // gives a component that can be rendered right away.
  get physicalCardComingSoon() {
    return require('./drawings/physicalCardComingSoon').default
  },
  get betaLogo() {
    return require('./drawings/betaLogo').default
  },
  get xIcon() {
    return require('./drawings/xIcon').default
  },
  get addFundsSuccess() {
    return require('./drawings/addFundsSuccess').default
  },
  get OrderPhysicalCard() {
    return require('./drawings/OrderPhysicalCard').default
  },
  get emailSent() {
    return require('./drawings/emailSent').default
  },
  get AlertZuntoCard() {
    return require('./drawings/AlertZuntoCard').default
  },
  get PadlockLocked() {
    return require('./drawings/PadlockLocked').default
  },
  get Support() {
    return require('./drawings/Support').default
  },
  get SettingsCardControls() {
    return require('./drawings/SettingsCardControls').default
  },
  // Large refers to the cross and not to the box. Both xIcon and this drawing measure 48 by 48, so
  // exchanging them leaves the layout alone while the cross grows from 14 to 17 units.
  get xIconLarge() {
    return require('./drawings/xIconLarge').default
  },
  get security() {
    return require('./drawings/security').default
  },
  get HeartEyesSmileyIcon() {
    return require('./drawings/HeartEyesSmileyIcon').default
  },
  get PassportFrontIcon() {
    return require('./drawings/PassportFrontIcon').default
  },
  get BiometricDisabled() {
    return require('./drawings/BiometricDisabled').default
  },
  // EyeOpen and EyeClosed are both 24 by 24 in the current colour, so switching between them moves
  // nothing around them.
  get EyeOpen() {
    return require('./drawings/EyeOpen').default
  },
  get EyeClosed() {
    return require('./drawings/EyeClosed').default
  },
  get WelcomeCarousel() {
    return require('./drawings/WelcomeCarousel').default
  },
  // The seven ChildActions drawings share a 40 by 40 box and use only the current colour, so they
  // line up in a row and can be tinted together. A new one should keep to both.
  get ChildActionsSetTask() {
    return require('./drawings/ChildActionsSetTask').default
  },
  get ChildActionsSendMoney() {
    return require('./drawings/ChildActionsSendMoney').default
  },
  get ChildActionsResendInvitation() {
    return require('./drawings/ChildActionsResendInvitation').default
  },
  get ChildActionsManageCard() {
    return require('./drawings/ChildActionsManageCard').default
  },
  get ChildActionsInviteCode() {
    return require('./drawings/ChildActionsInviteCode').default
  },
  get ChildActionsEdit() {
    return require('./drawings/ChildActionsEdit').default
  },
  get ChildActionsCancelInvitation() {
    return require('./drawings/ChildActionsCancelInvitation').default
  },
  get Copy() {
    return require('./drawings/Copy').default
  },
  get Disclaimer() {
    return require('./drawings/Disclaimer').default
  },
  get Gift() {
    return require('./drawings/Gift').default
  },
  // A plane in fixed white and black. ChildActionsSendMoney is also a plane, but an outline that
  // takes the current colour.
  get PaperPlane() {
    return require('./drawings/PaperPlane').default
  },
  get arrowRightTriangle() {
    return require('./drawings/arrowRightTriangle').default
  },
  // This drawing is 14 wide and completedGreenCheckMark 16, so a list that shows one in place of
  // the other has to give both the same size to keep its rows from shifting.
  get emptyCircle() {
    return require('./drawings/emptyCircle').default
  },
  get greenCircle() {
    return require('./drawings/greenCircle').default
  },
  get tierDetailsBackground() {
    return require('./drawings/tierDetailsBackground').default
  },
  // Default is part of this drawing's name and has nothing to do with the .default after the
  // require.
  get FormFlowDefault() {
    return require('./drawings/FormFlowDefault').default
  },
  get WelcomeInterstitial() {
    return require('./drawings/WelcomeInterstitial').default
  },
  get AddFundsInterstitial() {
    return require('./drawings/AddFundsInterstitial').default
  },
  get InviteInterstitial() {
    return require('./drawings/InviteInterstitial').default
  },
  get ReactInterstitial() {
    return require('./drawings/ReactInterstitial').default
  },
  get TasksInterstitial() {
    return require('./drawings/TasksInterstitial').default
  },
  get PlayInterstitial() {
    return require('./drawings/PlayInterstitial').default
  },
  get SmartCardInterstitial() {
    return require('./drawings/SmartCardInterstitial').default
  },
  get TrackingInterstitial() {
    return require('./drawings/TrackingInterstitial').default
  },
  get NotificationInterstitial() {
    return require('./drawings/NotificationInterstitial').default
  },
  get PayDayInterstitial() {
    return require('./drawings/PayDayInterstitial').default
  },
  get KeepMeInLoop() {
    return require('./drawings/KeepMeInLoop').default
  },
  // A drawing added after this one needs its name at the end of svgNames as well, or the order
  // check fails.
  get TriviaLock() {
    return require('./drawings/TriviaLock').default
  },
}
