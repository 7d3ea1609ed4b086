export type CloseModalProps = {closeModal: () => void}
export type ConfirmExitModalProps = CloseModalProps & {onExit?: () => void}

/** Of an unknown end no more is said than that. */
export type GenericErrorModalProps = CloseModalProps & {isUnknown?: boolean}
export type LockCardErrorModalProps = GenericErrorModalProps & {clearRequestError: () => void}
