/*
 * Ties a labelled switch to a boolean form field, with an optional info button that opens a
 * message bubble. The form owns the value and this component keeps no copy. The message stays
 * available while the switch is disabled, so it can say why.
 */
import {useRef} from 'react'
import type {View} from 'react-native'
import {MoreInfoButton} from '@/components/help/MoreInfoButton'
import {useFormField} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Switch} from '@/design-system/components/Switch'
import {Text} from '@/design-system/components/Text'
import {useMessageBubble} from '@/overlays/message-bubble/MessageBubbleContext'

interface InfoSwitchProps {
  name: string
  label: string
  /** Explains the switch, also while it can't be used. */
  message?: string
  disabled?: boolean
}

export const InfoSwitch = ({name, label, message = '', disabled = false}: InfoSwitchProps) => {
  // A field without a value yet is drawn as off, and so is any field while the switch is disabled;
  // disabling doesn't change what the form holds.
  const {value, setValue} = useFormField<boolean>(name)
  const info = useRef<View>(null)
  const {openMessageBubble} = useMessageBubble()
  const explain = () =>
    openMessageBubble({ref: info, message, anchor: 'top-right', messageBackgroundColor: 'zuntoYellow'})

  return (
    <Box flexDirection="row" alignItems="center" gap={10} height={50}>
      <Text variant="body2" flex={1}>
        {label}
      </Text>
      {message ? <MoreInfoButton ref={info} size={30} onPress={explain} /> : null}
      <Switch
        accessibilityLabel={label}
        value={!!value && !disabled}
        disabled={disabled}
        onValueChange={(isOn) => setValue(!isOn)}
      />
    </Box>
  )
}
