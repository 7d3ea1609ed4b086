import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'

/** An amount over its name. */
export const NumberTextStack = ({amount, text}: {amount: string; text: string}) => (
  <Box minWidth={90} pr={10} accessible accessibilityLabel={`${text}: ${amount}`}>
    <Text variant="body1-bold">{amount}</Text>
    <Text variant="body2-book">{text}</Text>
  </Box>
)
