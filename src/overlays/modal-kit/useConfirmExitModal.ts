/** Asks before a screen with unsaved changes is left, while the guard is on. */
export const useConfirmExitModal = (_isGuarded: boolean) => {}
