/*
 * Lays out an alert's title, message and buttons in the browser's dialog. It closes nothing
 * itself: each way out is reported through `onChoose` or `onDismiss`, and the caller acts on it.
 */
import {Dialog} from '../browser/Dialog'
import {DialogButton} from '../browser/DialogButton'
import type {AlertButton} from './types'

interface AlertDialogProps {
  title: string
  message?: string
  buttons: AlertButton[]
  onChoose: (button: AlertButton) => void
  onDismiss: () => void
}

/** Letters that two buttons beside each other have no room for. */
const LONG = 16

const KINDS = {default: 'strong', cancel: 'plain', destructive: 'destructive'} as const

export function AlertDialog({title, message, buttons, onChoose, onDismiss}: AlertDialogProps) {
  // Cancelling the dialog counts as pressing the cancel button if there is one, so its `onPress`
  // isn't skipped. Only without one does `onDismiss` decide.
  const cancel = buttons.find(({style}) => style === 'cancel')
  // Two buttons of up to 16 characters share a row; a third button or a text of 17 puts them in a
  // column.
  const isStacked = buttons.length > 2 || buttons.some(({text}) => text.length > LONG)
  return (
    <Dialog
      isAlert
      title={title}
      message={message}
      onCancel={() => (cancel ? onChoose(cancel) : onDismiss())}
    >
      <div
        style={{
          display: 'flex',
          flexDirection: isStacked ? 'column' : 'row',
          gap: 10,
          marginTop: 20,
        }}
      >
        {buttons.map((button, place) => (
          <DialogButton
            key={place}
            label={button.text}
            kind={KINDS[button.style ?? 'default']}
            onPress={() => onChoose(button)}
          />
        ))}
      </div>
    </Dialog>
  )
}
