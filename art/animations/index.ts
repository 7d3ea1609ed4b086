import type {Scene} from '../language/motion'
import {addfunds} from './addfunds'
import {brokenZ} from './brokenZ'
import {cardwiggle} from './cardwiggle'
import {checklist} from './checklist'
import {checkMark} from './checkMark'
import {facialrecognition} from './facialrecognition'
import {fingerprint} from './fingerprint'
import {gift} from './gift'
import {idvLoader} from './idvLoader'
import {invitekids} from './invitekids'
import {notifications} from './notifications'
import {onlineShopping} from './onlineShopping'
import {physicalCardComingSoon} from './physicalCardComingSoon'
import {playComingSoon} from './playComingSoon'
import {playOnboardingInterstitial} from './playOnboardingInterstitial'
import {reactions} from './reactions'
import {retail} from './retail'
import {
  roundLoader,
  roundLoaderCheck,
  roundLoaderCheckWhite,
  roundLoaderFail,
  roundLoaderFailWhite,
  spinner,
} from './roundLoaders'
import {tasks} from './tasks'
import {timeline} from './timeline'
import {uhoh} from './uhoh'
import {wallet} from './wallet'
import {whatIsPlayMonster} from './whatIsPlayMonster'
import {Zloader} from './Zloader'

/** Every animation by its key, in the order of the registry. */
export const scenes: Record<string, Scene> = {
  addfunds,
  cardwiggle,
  checklist,
  invitekids,
  notifications,
  onlineShopping,
  reactions,
  retail,
  tasks,
  timeline,
  wallet,
  uhoh,
  brokenZ,
  Zloader,
  idvLoader,
  roundLoader,
  roundLoaderCheck,
  roundLoaderFail,
  roundLoaderCheckWhite,
  roundLoaderFailWhite,
  checkMark,
  playComingSoon,
  playOnboardingInterstitial,
  whatIsPlayMonster,
  physicalCardComingSoon,
  spinner,
  fingerprint,
  facialrecognition,
  gift,
}
