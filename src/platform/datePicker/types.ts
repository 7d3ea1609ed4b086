/** A modal date picker. Every date is a local one: the picked day at midnight of this device. */
export interface DatePickerProps {
  isVisible: boolean
  date: Date
  minimumDate?: Date
  maximumDate?: Date
  isDark?: boolean
  title?: string
  onConfirm: (date: Date) => void
  onCancel: () => void
}
