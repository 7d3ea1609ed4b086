/*
 * Maps picture keys to the base names of their PNG files. Just the exceptions are listed, and
 * whatever isn't in the table uses its key. Two keys must not end at the same name, or their
 * renders would overwrite each other.
 */
import type {ImageName} from '../../src/design-system/assets/images'

/** The pictures whose files aren't called like their keys. */
const otherFiles: Partial<Record<ImageName, string>> = {
  bootSplashLogo: 'bootsplash_logo',
  defaultChildPic1: 'childDefaultProfilePic1',
  defaultChildPic2: 'childDefaultProfilePic2',
  defaultChildPic3: 'childDefaultProfilePic3',
  defaultChildPic4: 'childDefaultProfilePic4',
  defaultChildPic5: 'childDefaultProfilePic5',
  defaultParentPic: 'parentDefaultProfilePic',
  waitlistIcon: 'waitlist',
  walletErrorIcon: 'walletError',
  lockIcon: 'iconsMediumPassword',
  adultKyc: 'adult',
  bankKyc: 'bankError',
  iconsAlertZuntoUpdate: 'iconsAlertZuntoUpdateApp',
  whatIsPlay: 'whatIsPlayCard',
  withdrawLarge: 'withdraw-large',
  walletSmall: 'wallet-small',
  arrowDown: 'arrow-down',
  dlFront: 'driversLicenseFront',
  dlBack: 'driversLicenseBack',
  withdrawalIcon: 'iconsWithdrawal',
  withdrawalCancelledIcon: 'iconsWithdrawalCancelled',
}

/**
 * Returns a name without folder, density suffix or extension: lockIcon gives iconsMediumPassword,
 * while plus stays plus.
 */
export const fileOf = (name: ImageName): string => otherFiles[name] ?? name
