import {MiSnap} from '.'

const {DRIVERS_FRONT_DOCTYPE, DRIVERS_BACK_DOCTYPE, PASSPORT_DOCTYPE} = MiSnap

/** Each document type of the capture kit by its name, and each name by its type. */
export const MiSnapDocTypes = {
  [DRIVERS_FRONT_DOCTYPE]: 'DRIVERS_FRONT_DOCTYPE',
  [DRIVERS_BACK_DOCTYPE]: 'DRIVERS_BACK_DOCTYPE',
  [PASSPORT_DOCTYPE]: 'PASSPORT_DOCTYPE',
  DRIVERS_FRONT_DOCTYPE,
  DRIVERS_BACK_DOCTYPE,
  PASSPORT_DOCTYPE,
}

export const MiSnapEvents = {
  SUCCESS: MiSnap.FINISHED_RETURNING_IMAGE_EVENT,
  CANCEL: MiSnap.CANCEL_EVENT,
}
