import {useRoute} from '@react-navigation/native'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'

/** Stands in for a screen that is still to come. */
export const NotBuiltYet = () => {
  const {name} = useRoute()
  return (
    <Box flex={1} alignItems="center" justifyContent="center" p={20} gap={10}>
      <Text variant="h1" accessibilityRole="header" textAlign="center">
        {name}
      </Text>
      <Text variant="book">This screen is not built yet.</Text>
    </Box>
  )
}
