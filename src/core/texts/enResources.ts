/*
 * Gathers the English texts into one object, from which i18nClient builds its resources and
 * keys.ts derives the keys that the compiler accepts. A text goes from its own module through this
 * object to a lookup. A new module needs both its import and its entry in the object before a key
 * can reach it.
 */
import {common} from './en/common'
import {hooks} from './en/hooks'
import {components} from './en/components'
import {addressForm} from './en/addressForm'
import {appTrackingTransparency} from './en/appTrackingTransparency'
import {app} from './en/app'
import {welcome} from './en/welcome'
import {signupActionTypeSelection} from './en/signupActionTypeSelection'
import {signIn} from './en/signIn'
import {otpActivation} from './en/otpActivation'
import {createParentAccount} from './en/createParentAccount'
import {preOnboarding} from './en/preOnboarding'
import {onboardingInterstitial} from './en/onboardingInterstitial'
import {whatToExpect} from './en/whatToExpect'
import {idVerification} from './en/idVerification'
import {mitekIDVerification} from './en/mitekIDVerification'
import {capture} from './en/capture'
import {inviteAChild} from './en/inviteAChild'
import {physicalCard} from './en/physicalCard'
import {manageCards} from './en/manageCards'
import {childCard} from './en/childCard'
import {childWallet} from './en/childWallet'
import {childHome} from './en/childHome'
import {parentHome} from './en/parentHome'
import {interacAddFunds} from './en/interacAddFunds'
import {vqlAddFunds} from './en/vqlAddFunds'
import {earningsCard} from './en/earningsCard'
import {subscription} from './en/subscription'
import {referAFriend} from './en/referAFriend'
import {settings} from './en/settings'
import {tutorialCards} from './en/tutorialCards'

/**
 * The property names are the namespaces, so loginCard.title under vqlAddFunds is read as
 * vqlAddFunds:loginCard.title, and renaming a property changes each key below it. The name common
 * has to stay, as i18nClient declares it the default namespace.
 */
export const enResources = {
  common,
  hooks,
  components,
  addressForm,
  appTrackingTransparency,
  app,
  welcome,
  signupActionTypeSelection,
  signIn,
  otpActivation,
  createParentAccount,
  preOnboarding,
  onboardingInterstitial,
  whatToExpect,
  idVerification,
  mitekIDVerification,
  capture,
  inviteAChild,
  physicalCard,
  manageCards,
  childCard,
  childWallet,
  childHome,
  parentHome,
  interacAddFunds,
  vqlAddFunds,
  earningsCard,
  subscription,
  referAFriend,
  settings,
  tutorialCards,
}
