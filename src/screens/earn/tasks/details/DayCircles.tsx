/*
 * Draws the days of a weekly task as a wrapping row of circles. The state of each day picks a
 * colour, a filled or outlined circle and a caption from one table, so the drawing code has no
 * cases of its own.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {colors} from '@/design-system/theme/colors'
import type {DayState, TaskDay} from './describeTask'

interface Look {
  color: string
  isFilled?: boolean
  caption?: string
}

/**
 * Overdue and missed share the red and differ by the fill and the caption. A Record makes the
 * compiler ask for a look when a state is added.
 */
const LOOKS: Record<DayState, Look> = {
  done: {color: colors.successGreen, isFilled: true, caption: 'Done'},
  overdue: {color: colors.errorRed, caption: 'Overdue'},
  missed: {color: colors.errorRed, isFilled: true, caption: 'Incomplete'},
  notAvailable: {color: colors.notAvailableGrey, caption: 'N/A'},
  toDo: {color: colors.black},
}

const DayCircle = ({name, state}: TaskDay) => {
  const {color, isFilled, caption} = LOOKS[state]
  // The cell is 54 wide around a circle of 40, which leaves 7 on either side; the row's margin of
  // -7 takes that back at its edges.
  return (
    <Box width={54} alignItems="center" mb={10}>
      <Box
        width={40}
        height={40}
        borderRadius={20}
        borderWidth={1}
        borderColor={color}
        backgroundColor={isFilled ? color : 'transparent'}
        alignItems="center"
        justifyContent="center"
      >
        <Text variant="body2" color={isFilled ? 'white' : color}>
          {name}
        </Text>
      </Box>
      <Text variant="tiny" color={color} mt={2}>
        {caption}
      </Text>
    </Box>
  )
}

/** The days of a weekly task, and how each stands. */
export const DayCircles = ({days}: {days: readonly TaskDay[]}) => (
  <Box flexDirection="row" flexWrap="wrap" mx={-7}>
    {days.map((day) => (
      <DayCircle {...day} key={day.key} />
    ))}
  </Box>
)
