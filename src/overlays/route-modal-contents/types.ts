export type CloseModalProps = {closeModal: () => void}
export type ConfirmExitModalProps = CloseModalProps & {onExit?: () => void}
export type LockCardErrorModalProps = CloseModalProps & {clearRequestError: () => void}
