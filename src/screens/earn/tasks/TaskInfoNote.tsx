import {Box, type BoxProps} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'

/** Something worth knowing about a task. */
export const TaskInfoNote = ({message, ...row}: {message: string} & Omit<BoxProps, 'children'>) => (
  <Box flexDirection="row" width="100%" {...row}>
    <Image source="infoIcon" width={20} height={20} mr={10} />
    <Text variant="body2" flex={1}>
      {message}
    </Text>
  </Box>
)
