/*
 * Draws one button of a dialog as an outlined pill, with its colours worked out from the theme and
 * the kind.
 */
import {face} from './face'

interface DialogButtonProps {
  label: string
  kind?: 'plain' | 'strong' | 'destructive'
  isDark?: boolean
  isDisabled?: boolean
  onPress: () => void
}

export function DialogButton({label, kind = 'plain', isDark, isDisabled, onPress}: DialogButtonProps) {
  // The ink comes first, then what lies behind it. A strong button swaps them: black letters on
  // white when it is dark.
  const [plain, behind] = isDark ? ['#fff', '#000'] : ['#000', '#fff']
  // The red is the same in both themes and serves as letters and outline.
  const ink = kind === 'destructive' ? '#e02020' : plain
  return (
    <button
      type="button"
      disabled={isDisabled}
      onClick={onPress}
      style={{
        flex: '1 1 auto',
        minHeight: 48,
        padding: '0 14px',
        border: `2px solid ${ink}`,
        borderRadius: 24,
        ...face.bold,
        fontSize: 14,
        cursor: isDisabled ? 'default' : 'pointer',
        opacity: isDisabled ? 0.4 : 1,
        color: kind === 'strong' ? behind : ink,
        background: kind === 'strong' ? ink : 'transparent',
      }}
    >
      {label}
    </button>
  )
}
