export type CloseModalProps = {closeModal: () => void}
export type ConfirmExitModalProps = CloseModalProps & {onExit?: () => void}

/** `unknownEnd` takes the place of words that would be a guess. */
export type GenericErrorModalProps = CloseModalProps & {unknownEnd?: string}
export type LockCardErrorModalProps = GenericErrorModalProps & {clearRequestError: () => void}
