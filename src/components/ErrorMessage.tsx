/*
 * Shows an error message and has it announced to screen readers. The live region stays mounted
 * while there is no message, because a region that appears together with its text is often not
 * read out.
 */
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {LiveRegion} from '@/design-system/components/LiveRegion'

interface ErrorMessageProps extends Omit<ViewProps, 'style'> {
  /**
   * An empty string counts as no message, just like undefined.
   */
  message?: string
  /**
   * Styles the row inside the region, so its margins take up no room while nothing is wrong.
   */
  style?: StyleProp<ViewStyle>
}

/** A red row that says what is wrong; an empty place while nothing is. */
export const ErrorMessage = ({message, style, ...region}: ErrorMessageProps) => (
  <LiveRegion {...region} announcement={message}>
    {message ? (
      <Box flexDirection="row" alignItems="flex-start" style={style}>
        <Image source="errorRed" width={16} height={14} style={{marginRight: 5}} />
        <Text fontFamily="regular" fontSize={12} lineHeight={16} color="errorRed" flexShrink={1}>
          {message}
        </Text>
      </Box>
    ) : null}
  </LiveRegion>
)
