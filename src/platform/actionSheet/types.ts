import type {AlertButton} from '../alert/types'

/** At most three choices, one of them to cancel. */
export type ShowActionSheet = (title: string, choices: AlertButton[]) => void
