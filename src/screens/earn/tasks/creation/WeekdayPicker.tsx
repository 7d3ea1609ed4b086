/*
 * Offers the weekdays as round checkboxes, with one more for all of them. It keeps no state: the
 * selection comes in as a prop, and each press reports a complete new list through onChange.
 */
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {weekdays} from '../weekdays'
import {ChoiceButton} from './ChoiceButton'

interface WeekdayPickerProps {
  /** In ascending order; Saturday is 0. */
  selected: readonly number[]
  onChange: (selected: number[]) => void
}

const everyDay = weekdays.map((_, index) => index)

/** Days of the week, one by one or all at once. */
export const WeekdayPicker = ({selected, onChange}: WeekdayPickerProps) => {
  // Relies on the selection holding each index once at most.
  const isAll = selected.length === everyDay.length
  // Flips one day and keeps the rest: from [0, 2], pressing 2 gives [0] and pressing 1 gives [0,
  // 1, 2], still in ascending order.
  const toggle = (day: number) =>
    onChange(everyDay.filter((index) => (index === day) !== selected.includes(index)))
  const day = (label: string, isSelected: boolean, onPress: () => void) => (
    <Box key={label} width="25%" alignItems="center" mb={10}>
      <ChoiceButton accessibilityRole="checkbox" width={48} {...{label, isSelected, onPress}} />
    </Box>
  )

  return (
    <>
      <Text variant="h3" mb={15}>
        Schedule
      </Text>
      <Box flexDirection="row" flexWrap="wrap">
        {weekdays.map((label, index) => day(label, selected.includes(index), () => toggle(index)))}
        {day('All', isAll, () => onChange(isAll ? [] : everyDay))}
      </Box>
    </>
  )
}
