/*
 * Draws a code field and, below it, an alert with the error. The caller's props come after the
 * border, type size and aria-invalid and so replace them; lineHeight comes last and stays as set
 * here.
 */
import {Platform} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {Input, type InputProps} from '../atoms/Input'

interface InputCodeProps extends InputProps {
  accessibilityLabel: string
  /**
   * An empty string counts as no error: the plain border and no alert.
   */
  error?: string
}

/** One large field for a short code. */
export const InputCode = ({error, ...input}: InputCodeProps) => (
  <Box>
    <Input
      borderWidth={1}
      borderRadius={8}
      borderColor={error ? 'errorRed' : 'borderColor'}
      fontSize={36}
      px={20}
      py={25}
      weight="black"
      aria-invalid={!!error}
      {...input}
      lineHeight={Platform.OS === 'android' ? 48 : undefined}
    />
    {error ? (
      <Box accessibilityRole="alert">
        <Text color="errorRed" fontSize={12} fontFamily="bold" mt={10}>
          {error}
        </Text>
      </Box>
    ) : null}
  </Box>
)
