import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {navigate} from '@/routing/navigation'
import {HomeInfoCard} from './HomeInfoCard'

/** How many tasks there are this week. */
export const TaskCard = ({amountOfActiveTaskPayouts}: {amountOfActiveTaskPayouts: number}) => (
  <HomeInfoCard image="tasksIcon">
    {amountOfActiveTaskPayouts > 0 ? (
      <>
        <Box alignItems="center" mt={10} mb={10} gap={5}>
          <Text fontFamily="black" fontSize={22}>
            {amountOfActiveTaskPayouts}
          </Text>
          <Text fontFamily="regular" fontSize={14}>
            Tasks
          </Text>
        </Box>
        <ZuntoButton
          label="View Tasks"
          labelStyle={{margin: 0}}
          style={{minHeight: 36}}
          hitSlop={6}
          onPress={() => navigate('ChildEarnStack')}
        />
      </>
    ) : (
      <Text variant="body1" textAlign="center" mt={15}>
        No tasks have been set up.
      </Text>
    )}
  </HomeInfoCard>
)
