export interface AlertButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

interface AlertOptions {
  /** Whether the system's back button or Escape may close it without a choice. */
  cancelable?: boolean
  onDismiss?: () => void
}

/** Without buttons the alert has one, "OK". */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void
