/*
 * Lists small notes under a card, each behind its raised number.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'

/**
 * Matched to the texts by position, so a third text needs a third mark here.
 */
const MARKS = ['¹', '²']

export const Footnotes = ({texts}: {texts: readonly string[]}) => (
  <Box p={20} gap={10}>
    {texts.map((text, index) => (
      <Box key={index} flexDirection="row">
        <Text variant="tiny" mr={5}>
          {MARKS[index]}
        </Text>
        <Text variant="tiny" flex={1}>
          {text}
        </Text>
      </Box>
    ))}
  </Box>
)
