import {useState} from 'react'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {noOutline} from '@/design-system/style/noOutline'
import {metrics} from '@/design-system/theme/metrics'
import {LiveRegion, useSpokenError} from '@/design-system/components/LiveRegion'
import {Input, type InputProps} from '../atoms/Input'

interface InputCodeProps extends InputProps {
  accessibilityLabel: string
  error?: string
  /** While the code is checked it takes nothing, and keeps the focus: a phone's keyboard would jump. */
  isChecked?: boolean
}

/** One large field for a short code. */
export const InputCode = ({
  error,
  isChecked = false,
  onChangeText,
  onFocus,
  onBlur,
  style,
  ...input
}: InputCodeProps) => {
  const [isFocused, setFocused] = useState(false)
  const spoken = useSpokenError(error)
  return (
    <Box>
      <Input
        borderWidth={1}
        borderRadius={8}
        borderColor={error ? 'errorRed' : isFocused ? 'black' : 'borderColor'}
        fontSize={36}
        px={20}
        py={25}
        weight="black"
        // The only sign of a passcode that is being checked.
        color={isChecked ? 'textDisabled' : 'black'}
        {...spoken.field}
        {...input}
        onChangeText={(text) => {
          if (!isChecked) onChangeText?.(text)
        }}
        onFocus={(event) => {
          setFocused(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          onBlur?.(event)
        }}
        lineHeight={metrics.isAndroid ? 48 : undefined}
        style={[noOutline, style]}
      />
      <LiveRegion {...spoken.region}>
        {error ? (
          <Text color="errorRed" fontSize={12} fontFamily="bold" mt={10}>
            {error}
          </Text>
        ) : null}
      </LiveRegion>
    </Box>
  )
}
