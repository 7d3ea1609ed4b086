/*
 * Maps picture keys to bundled PNG files and passes the map through atScreenDensity before the
 * rest of the app sees it. Each entry is a getter around its own require, so building the table
 * loads nothing. The Record type ties the table to the list in names: a key that is absent here,
 * or one that is not in that list, stops the compiler. getTaskIconNew is a shortcut into the
 * finished map that builds a key from a task category, so the upper-case keys have to match the
 * category strings letter for letter.
 */
import type {ImageSourcePropType} from 'react-native'
import {atScreenDensity} from '@/platform/pictures'
import type {imageNames} from './names'

// Written by `npm run art`.

export type ImageName = (typeof imageNames)[number]

/** A phone learns of a picture when it is first shown. */
const files: Record<ImageName, ImageSourcePropType> = {
  // The getter puts off the require until the key is read; as a plain property it would run while
  // this object is being built. Reading a key again costs little, because the module system keeps
  // the result of the first require. Spreading this object or calling Object.values on it would
  // run all the getters at once.
  get addFunds() {
    // The path has to be a literal string: Metro collects require calls while bundling, so a path
    // joined together from the key at run time would not be found. A file that does not exist
    // fails the bundle, not the screen. Three steps up lead from this folder to the project root.
    return require('../../../assets/images/addFunds.png')
  },
  // Keys ending in New are entries of their own with files of their own. Nothing falls back from
  // one to the other, so a screen gets exactly the picture whose key it names.
  get addFundsNew() {
    return require('../../../assets/images/addFundsNew.png')
  },
  get allowanceIcon() {
    return require('../../../assets/images/allowanceIcon.png')
  },
  // getTaskIconNew never returns this picture, because it appends _NEW to whatever it is given:
  // 'BABY_SITTING' leads to BABY_SITTING_NEW. This one has to be read by its own key.
  get BABY_SITTING() {
    return require('../../../assets/images/BABY_SITTING.png')
  },
  // Reached through a key put together at run time, so a search for the full name does not show
  // that use. Renaming it would break the lookup without a compile error, since getTaskIconNew
  // casts the built string to ImageName.
  get BABY_SITTING_NEW() {
    return require('../../../assets/images/BABY_SITTING_NEW.png')
  },
  get blackAndWhiteSmilie() {
    return require('../../../assets/images/blackAndWhiteSmilie.png')
  },
  get bookWormMonster_greyed() {
    return require('../../../assets/images/bookWormMonster_greyed.png')
  },
  // The file is spelt differently from the key: bootsplash_logo.png. require is typed as any, so
  // the compiler cannot tell whether a path belongs to its key; compare the two by eye after a
  // change.
  get bootSplashLogo() {
    return require('../../../assets/images/bootsplash_logo.png')
  },
  get calendar() {
    return require('../../../assets/images/calendar.png')
  },
  get cameraIcon() {
    return require('../../../assets/images/cameraIcon.png')
  },
  get cardLock() {
    return require('../../../assets/images/cardLock.png')
  },
  get CLEANING() {
    return require('../../../assets/images/CLEANING.png')
  },
  get CLEANING_NEW() {
    return require('../../../assets/images/CLEANING_NEW.png')
  },
  get closeIcon() {
    return require('../../../assets/images/closeIcon.png')
  },
  get closeIconNew() {
    return require('../../../assets/images/closeIconNew.png')
  },
  get completedTaskIcon() {
    return require('../../../assets/images/completedTaskIcon.png')
  },
  get completedTaskIconNew() {
    return require('../../../assets/images/completedTaskIconNew.png')
  },
  get correctIcon() {
    return require('../../../assets/images/correctIcon.png')
  },
  get correctMonster1() {
    return require('../../../assets/images/correctMonster1.png')
  },
  get correctMonster2() {
    return require('../../../assets/images/correctMonster2.png')
  },
  get correctMonster3() {
    return require('../../../assets/images/correctMonster3.png')
  },
  get crossLarge() {
    return require('../../../assets/images/crossLarge.png')
  },
  get creditCardIcon() {
    return require('../../../assets/images/creditCardIcon.png')
  },
  get creditCardIconDisabled() {
    return require('../../../assets/images/creditCardIconDisabled.png')
  },
  // The five defaultChildPic keys turn the words of the file names around, and only the number is
  // shared. It has to stay in step: defaultChildPic3 reads childDefaultProfilePic3.png.
  get defaultChildPic1() {
    return require('../../../assets/images/childDefaultProfilePic1.png')
  },
  get defaultChildPic2() {
    return require('../../../assets/images/childDefaultProfilePic2.png')
  },
  get defaultChildPic3() {
    return require('../../../assets/images/childDefaultProfilePic3.png')
  },
  get defaultChildPic4() {
    return require('../../../assets/images/childDefaultProfilePic4.png')
  },
  get defaultChildPic5() {
    return require('../../../assets/images/childDefaultProfilePic5.png')
  },
  // The words are turned around here too, to parentDefaultProfilePic.png. defaultProfilePic, the
  // next entry, is a separate picture and not a fallback for this one.
  get defaultParentPic() {
    return require('../../../assets/images/parentDefaultProfilePic.png')
  },
  get defaultProfilePic() {
    return require('../../../assets/images/defaultProfilePic.png')
  },
  get earnTabIcon() {
    return require('../../../assets/images/earnTabIcon.png')
  },
  get errorRed() {
    return require('../../../assets/images/errorRed.png')
  },
  get flagIcon() {
    return require('../../../assets/images/flagIcon.png')
  },
  get fullWallet() {
    return require('../../../assets/images/fullWallet.png')
  },
  get giftIconNew() {
    return require('../../../assets/images/giftIconNew.png')
  },
  get howDoIGetPaidForATask() {
    return require('../../../assets/images/howDoIGetPaidForATask.png')
  },
  // The small d after how is part of the key, unlike in howDoIGetPaidForATask. Property names
  // depend on case, and so do file names on many build machines, so the key, the file and the
  // entry in names must agree on it.
  get howdoIUseMySmartCard() {
    return require('../../../assets/images/howdoIUseMySmartCard.png')
  },
  // Written in capitals like the task categories, but without a _NEW partner, as are TOO_EASY and
  // TOO_HARD. Given to getTaskIconNew, 'JUST_RIGHT' would ask for JUST_RIGHT_NEW, which is not a
  // key of this table.
  get JUST_RIGHT() {
    return require('../../../assets/images/JUST_RIGHT.png')
  },
  get idVerify() {
    return require('../../../assets/images/idVerify.png')
  },
  get incompleteTaskIcon() {
    return require('../../../assets/images/incompleteTaskIcon.png')
  },
  get incorrectIcon() {
    return require('../../../assets/images/incorrectIcon.png')
  },
  get incorrectMonster1() {
    return require('../../../assets/images/incorrectMonster1.png')
  },
  get incorrectMonster2() {
    return require('../../../assets/images/incorrectMonster2.png')
  },
  get infoIcon() {
    return require('../../../assets/images/infoIcon.png')
  },
  get infoIconWhite() {
    return require('../../../assets/images/infoIconWhite.png')
  },
  get inviteChildGray() {
    return require('../../../assets/images/inviteChildGray.png')
  },
  get inviteCode() {
    return require('../../../assets/images/inviteCode.png')
  },
  get inviteKids() {
    return require('../../../assets/images/inviteKids.png')
  },
  get LAUNDRY() {
    return require('../../../assets/images/LAUNDRY.png')
  },
  get LAUNDRY_NEW() {
    return require('../../../assets/images/LAUNDRY_NEW.png')
  },
  get LAWN_MOWING() {
    return require('../../../assets/images/LAWN_MOWING.png')
  },
  get LAWN_MOWING_NEW() {
    return require('../../../assets/images/LAWN_MOWING_NEW.png')
  },
  get left() {
    return require('../../../assets/images/left.png')
  },
  get leftDisabled() {
    return require('../../../assets/images/leftDisabled.png')
  },
  // lock, cardLock, lockCard, lockIcon and padlockLocked read five different files, so none of
  // them can stand in for another on the strength of its name.
  get lock() {
    return require('../../../assets/images/lock.png')
  },
  get logo() {
    return require('../../../assets/images/logo.png')
  },
  get mailSentIconNew() {
    return require('../../../assets/images/mailSentIconNew.png')
  },
  get mailTaken() {
    return require('../../../assets/images/mailTaken.png')
  },
  // There is no plain MAKING_BED beside this key. getTaskIconNew('MAKING_BED') still finds the
  // picture, as it looks only for the form with the ending, while images.MAKING_BED would not
  // compile.
  get MAKING_BED_NEW() {
    return require('../../../assets/images/MAKING_BED_NEW.png')
  },
  get money() {
    return require('../../../assets/images/money.png')
  },
  get moneyHandNew() {
    return require('../../../assets/images/moneyHandNew.png')
  },
  get zuntoVisaCard() {
    return require('../../../assets/images/zuntoVisaCard.png')
  },
  get zuntoCard() {
    return require('../../../assets/images/zuntoCard.png')
  },
  get zuntoInfo() {
    return require('../../../assets/images/zuntoInfo.png')
  },
  get zuntoZ() {
    return require('../../../assets/images/zuntoZ.png')
  },
  get matterOfFactMonster() {
    return require('../../../assets/images/matterOfFactMonster.png')
  },
  get notifications() {
    return require('../../../assets/images/notifications.png')
  },
  get noTransactions() {
    return require('../../../assets/images/noTransactions.png')
  },
  get notificationIcon() {
    return require('../../../assets/images/notificationIcon.png')
  },
  get OTHER() {
    return require('../../../assets/images/OTHER.png')
  },
  // An ordinary entry, not a default. getTaskIconNew comes here only for the category 'OTHER'
  // itself; a category without a picture is not redirected to this one.
  get OTHER_NEW() {
    return require('../../../assets/images/OTHER_NEW.png')
  },
  get overdueTaskIcon() {
    return require('../../../assets/images/overdueTaskIcon.png')
  },
  get parentChild() {
    return require('../../../assets/images/parentChild.png')
  },
  get passwordError() {
    return require('../../../assets/images/passwordError.png')
  },
  get PET_CARE() {
    return require('../../../assets/images/PET_CARE.png')
  },
  get PET_CARE_NEW() {
    return require('../../../assets/images/PET_CARE_NEW.png')
  },
  get playError() {
    return require('../../../assets/images/playError.png')
  },
  get vqlLogo() {
    return require('../../../assets/images/vqlLogo.png')
  },
  get reactSpendings() {
    return require('../../../assets/images/reactSpendings.png')
  },
  get recurringTaskIcon() {
    return require('../../../assets/images/recurringTaskIcon.png')
  },
  get setAllowanceIcon() {
    return require('../../../assets/images/setAllowanceIcon.png')
  },
  get settingsIcon() {
    return require('../../../assets/images/settingsIcon.png')
  },
  get SNOW_SHOVELING() {
    return require('../../../assets/images/SNOW_SHOVELING.png')
  },
  get SNOW_SHOVELING_NEW() {
    return require('../../../assets/images/SNOW_SHOVELING_NEW.png')
  },
  get TAKING_OUT_GARBAGE() {
    return require('../../../assets/images/TAKING_OUT_GARBAGE.png')
  },
  // The category goes into the key unchanged: 'TAKING_OUT_GARBAGE' plus '_NEW' gives this name.
  // There is no change of case and no trimming, so 'taking_out_garbage' would not lead here.
  get TAKING_OUT_GARBAGE_NEW() {
    return require('../../../assets/images/TAKING_OUT_GARBAGE_NEW.png')
  },
  get taskCreatedIcon() {
    return require('../../../assets/images/taskCreatedIcon.png')
  },
  get tasksAndPayday() {
    return require('../../../assets/images/tasksAndPayday.png')
  },
  get tasksIcon() {
    return require('../../../assets/images/tasksIcon.png')
  },
  get TOO_EASY() {
    return require('../../../assets/images/TOO_EASY.png')
  },
  get TOO_HARD() {
    return require('../../../assets/images/TOO_HARD.png')
  },
  get trackSpending() {
    return require('../../../assets/images/trackSpending.png')
  },
  get triviaLock() {
    return require('../../../assets/images/triviaLock.png')
  },
  get triviaLockedModalIcon() {
    return require('../../../assets/images/triviaLockedModalIcon.png')
  },
  get trashCan() {
    return require('../../../assets/images/trashCan.png')
  },
  // The key ends in Icon and the file does not: waitlist.png. walletErrorIcon follows the same
  // pattern with walletError.png, whereas settingsIcon carries the ending in both places.
  get waitlistIcon() {
    return require('../../../assets/images/waitlist.png')
  },
  get walletErrorIcon() {
    return require('../../../assets/images/walletError.png')
  },
  get whatIsPayDay() {
    return require('../../../assets/images/whatIsPayDay.png')
  },
  get sendMoneyNew() {
    return require('../../../assets/images/sendMoneyNew.png')
  },
  // The table knows nothing of states. Whoever shows the button chooses between sendMoneyNew and
  // this key, and the same holds for the other keys ending in Disabled.
  get sendMoneyNewDisabled() {
    return require('../../../assets/images/sendMoneyNewDisabled.png')
  },
  // Despite the verb this is read like the other entries, as a property, and changes nothing. The
  // object has getters without setters, so assigning to one of its keys throws in module code.
  get setTask() {
    return require('../../../assets/images/setTask.png')
  },
  get setTaskDisabled() {
    return require('../../../assets/images/setTaskDisabled.png')
  },
  get unlockCard() {
    return require('../../../assets/images/unlockCard.png')
  },
  get unlockCardDisabled() {
    return require('../../../assets/images/unlockCardDisabled.png')
  },
  get lockCard() {
    return require('../../../assets/images/lockCard.png')
  },
  get lockCardDisabled() {
    return require('../../../assets/images/lockCardDisabled.png')
  },
  // Reads iconsMediumPassword.png, a name that shares nothing with the key. New art for this icon
  // has to be saved under that file name, or the path changed here.
  get lockIcon() {
    return require('../../../assets/images/iconsMediumPassword.png')
  },
  get resendInvitation() {
    return require('../../../assets/images/resendInvitation.png')
  },
  get resendInvitationDisabled() {
    return require('../../../assets/images/resendInvitationDisabled.png')
  },
  get cancel() {
    return require('../../../assets/images/cancel.png')
  },
  get cancelDisabled() {
    return require('../../../assets/images/cancelDisabled.png')
  },
  get plus() {
    return require('../../../assets/images/plus.png')
  },
  get homeTabIconNew() {
    return require('../../../assets/images/homeTabIconNew.png')
  },
  get walletTabIconNew() {
    return require('../../../assets/images/walletTabIconNew.png')
  },
  get spendTabIconNew() {
    return require('../../../assets/images/spendTabIconNew.png')
  },
  get earnTabIconNew() {
    return require('../../../assets/images/earnTabIconNew.png')
  },
  get learnTabIconNew() {
    return require('../../../assets/images/learnTabIconNew.png')
  },
  get padlockLocked() {
    return require('../../../assets/images/padlockLocked.png')
  },
  get padlockUnlocked() {
    return require('../../../assets/images/padlockUnlocked.png')
  },
  get right() {
    return require('../../../assets/images/right.png')
  },
  get rightDisabled() {
    return require('../../../assets/images/rightDisabled.png')
  },
  get setAllowanceNew() {
    return require('../../../assets/images/setAllowanceNew.png')
  },
  // The file is plain adult.png; the ending Kyc exists only in the key.
  get adultKyc() {
    return require('../../../assets/images/adult.png')
  },
  // Reads bankError.png, so key and file have only their first word in common.
  get bankKyc() {
    return require('../../../assets/images/bankError.png')
  },
  get walletEmptyState() {
    return require('../../../assets/images/walletEmptyState.png')
  },
  get confirmTransactionCreditCardNew() {
    return require('../../../assets/images/confirmTransactionCreditCardNew.png')
  },
  get confirmTransactionAddMoneyToWalletNew() {
    return require('../../../assets/images/confirmTransactionAddMoneyToWalletNew.png')
  },
  get flagIconNew() {
    return require('../../../assets/images/flagIconNew.png')
  },
  get addMoneyToWallet() {
    return require('../../../assets/images/addMoneyToWallet.png')
  },
  get notificationEmptyState() {
    return require('../../../assets/images/notificationEmptyState.png')
  },
  get tumbleweed() {
    return require('../../../assets/images/tumbleweed.png')
  },
  get childEarnNoActivity() {
    return require('../../../assets/images/childEarnNoActivity.png')
  },
  get playComingSoon() {
    return require('../../../assets/images/playComingSoon.png')
  },
  get sessionExpired() {
    return require('../../../assets/images/sessionExpired.png')
  },
  get addMoneyToWalletCentered() {
    return require('../../../assets/images/addMoneyToWalletCentered.png')
  },
  get interac() {
    return require('../../../assets/images/interac.png')
  },
  get person() {
    return require('../../../assets/images/person.png')
  },
  get moreInfo() {
    return require('../../../assets/images/moreInfo.png')
  },
  get moneyCancel() {
    return require('../../../assets/images/moneyCancel.png')
  },
  get message() {
    return require('../../../assets/images/message.png')
  },
  get badgeNext() {
    return require('../../../assets/images/badgeNext.png')
  },
  // correct and wrong are separate from correctIcon and incorrectIcon further up; all four have
  // their own files.
  get correct() {
    return require('../../../assets/images/correct.png')
  },
  get wrong() {
    return require('../../../assets/images/wrong.png')
  },
  get confusedMonster() {
    return require('../../../assets/images/confusedMonster.png')
  },
  get edit() {
    return require('../../../assets/images/edit.png')
  },
  // The file name goes on with App, iconsAlertZuntoUpdateApp.png, while the maintenance key after
  // it matches its file exactly.
  get iconsAlertZuntoUpdate() {
    return require('../../../assets/images/iconsAlertZuntoUpdateApp.png')
  },
  get iconsAlertZuntoMaintenance() {
    return require('../../../assets/images/iconsAlertZuntoMaintenance.png')
  },
  // Reads whatIsPlayCard.png; the word Card is left out of the key.
  get whatIsPlay() {
    return require('../../../assets/images/whatIsPlayCard.png')
  },
  get bookWormMonster() {
    return require('../../../assets/images/bookWormMonster.png')
  },
  // The file name has a hyphen, which cannot stand in a property read with a dot, so the key joins
  // the words in camel case. walletSmall and arrowDown do the same for wallet-small.png and
  // arrow-down.png.
  get withdrawLarge() {
    return require('../../../assets/images/withdraw-large.png')
  },
  get walletSmall() {
    return require('../../../assets/images/wallet-small.png')
  },
  get mail() {
    return require('../../../assets/images/mail.png')
  },
  get copy() {
    return require('../../../assets/images/copy.png')
  },
  get flagLarge() {
    return require('../../../assets/images/flagLarge.png')
  },
  get electronicIDVerification() {
    return require('../../../assets/images/electronicIDVerification.png')
  },
  get employment() {
    return require('../../../assets/images/employment.png')
  },
  get arrowDown() {
    return require('../../../assets/images/arrow-down.png')
  },
  // The files behind dlFront and dlBack are driversLicenseFront.png and driversLicenseBack.png.
  // Exchanging the two paths would still compile, so keep Front with Front and Back with Back.
  get dlFront() {
    return require('../../../assets/images/driversLicenseFront.png')
  },
  get dlBack() {
    return require('../../../assets/images/driversLicenseBack.png')
  },
  get selfieIcon() {
    return require('../../../assets/images/selfieIcon.png')
  },
  get taxation() {
    return require('../../../assets/images/taxation.png')
  },
  get idVerified() {
    return require('../../../assets/images/idVerified.png')
  },
  get idvErrorIcon() {
    return require('../../../assets/images/idvErrorIcon.png')
  },
  get locationIcon() {
    return require('../../../assets/images/locationIcon.png')
  },
  // svgIcons has a key of the same name, but it gives a component to render. This one gives an
  // image source, so the two cannot be exchanged without changing the code that uses them.
  get xIcon() {
    return require('../../../assets/images/xIcon.png')
  },
  // The file puts icons in front, iconsWithdrawal.png, where the key puts Icon at the end.
  // withdrawalCancelledIcon is built the same way.
  get withdrawalIcon() {
    return require('../../../assets/images/iconsWithdrawal.png')
  },
  get withdrawalCancelledIcon() {
    return require('../../../assets/images/iconsWithdrawalCancelled.png')
  },
  // The place of an entry has no effect on what its key returns; it only sets the order in which
  // Object.keys lists this object.
  get canada() {
    return require('../../../assets/images/canada.png')
  },
}

/** The pictures by their keys. */
export const images = atScreenDensity(files)

/** The picture of a task, by its category. */
export const getTaskIconNew = (taskType?: string): ImageSourcePropType | undefined =>
  taskType ? images[`${taskType}_NEW` as ImageName] : undefined
