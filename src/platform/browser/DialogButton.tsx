interface DialogButtonProps {
  label: string
  kind?: 'plain' | 'strong' | 'destructive'
  isDark?: boolean
  isDisabled?: boolean
  onPress: () => void
}

export function DialogButton({label, kind = 'plain', isDark, isDisabled, onPress}: DialogButtonProps) {
  const plain = isDark ? '#fff' : '#1a1a1a'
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
        font: 'inherit',
        fontSize: 15,
        fontWeight: kind === 'plain' ? 400 : 700,
        cursor: isDisabled ? 'default' : 'pointer',
        opacity: isDisabled ? 0.4 : 1,
        color: kind === 'destructive' ? '#c62828' : plain,
        background: isDark ? '#3a3a3a' : '#f0f0f0',
      }}
    >
      {label}
    </button>
  )
}
