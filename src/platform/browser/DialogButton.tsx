import {face} from './face'

interface DialogButtonProps {
  label: string
  kind?: 'plain' | 'strong' | 'destructive'
  isDark?: boolean
  isDisabled?: boolean
  onPress: () => void
}

export function DialogButton({label, kind = 'plain', isDark, isDisabled, onPress}: DialogButtonProps) {
  const [ink, behind] = isDark ? ['#fff', '#1a1a1a'] : ['#1a1a1a', '#fff']
  return (
    <button
      type="button"
      disabled={isDisabled}
      onClick={onPress}
      style={{
        flex: '1 1 auto',
        minHeight: 44,
        padding: '0 14px',
        border: 'none',
        borderRadius: 22,
        ...(kind === 'plain' ? face.plain : face.bold),
        fontSize: 15,
        cursor: isDisabled ? 'default' : 'pointer',
        opacity: isDisabled ? 0.4 : 1,
        color: kind === 'destructive' ? '#c62828' : kind === 'strong' ? behind : ink,
        background: kind === 'strong' ? ink : isDark ? '#3a3a3a' : '#f0f0f0',
      }}
    >
      {label}
    </button>
  )
}
