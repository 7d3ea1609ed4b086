/*
 * Lets a parent choose between a single task with a due date and a weekly one with chosen days.
 * One form holds the choice, the date and the day indexes, and the schema asks for the date or the
 * days depending on the choice. The buttons and the picker write through setValue, and the screen
 * reads the same values back to decide what to show. On submit the values go into the gathered
 * form data, and then the next step opens.
 */
import {array, date, number, object, string} from 'yup'
import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {moment} from '@/core/format/dates'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {TouchableBox, type TouchableBoxProps} from '@/design-system/components/TouchableBox'
import {RepeatSchedule} from '@/store/earn/types'
import {weekdays} from '../weekdays'
import {TitleAndDetailsSummary} from './TitleAndDetailsSummary'
import type {TaskCreationFormData, TaskStepProps} from './types'

/**
 * The remaining props are spread last on the box, so a caller can replace the height, border or
 * colours set there. Children are left out because the label fills the button.
 */
interface ChoiceButtonProps extends Omit<TouchableBoxProps, 'children'> {
  label: string
  isSelected: boolean
}

/** One of several choices; black while it is chosen. */
const ChoiceButton = ({label, isSelected, accessibilityRole = 'radio', ...box}: ChoiceButtonProps) => (
  <TouchableBox
    accessibilityRole={accessibilityRole}
    accessibilityLabel={label}
    accessibilityState={{checked: isSelected}}
    aria-checked={isSelected}
    height={48}
    borderRadius={24}
    borderWidth={1}
    borderColor="black"
    backgroundColor={isSelected ? 'black' : 'transparent'}
    alignItems="center"
    justifyContent="center"
    {...box}
  >
    <Text variant="body1" color={isSelected ? 'white' : 'black'}>
      {label}
    </Text>
  </TouchableBox>
)

const {ONCE, WEEKLY} = RepeatSchedule

/**
 * The date and the days are checked only under their own choice, so a weekly task passes without a
 * date and a one-off task passes with an empty list of days.
 */
const RepeatScheduleValidationSchema = object({
  repeatSchedule: string().oneOf([ONCE, WEEKLY]).required(),
  completeBy: date().when('repeatSchedule', {
    is: ONCE,
    // Compares with the start of today, so today itself is accepted: at 15:00, a pick of today at
    // 00:00 passes and yesterday at 23:59 fails. A blank pick passes this test and is left to
    // required().
    then: (day) =>
      day
        .required()
        .test(
          'not past',
          'Task needs to be in the future',
          (picked) => !picked || !moment(picked).isBefore(moment().startOf('day')),
        ),
  }),
  weekdayIndexes: array(number().required()).when('repeatSchedule', {
    is: WEEKLY,
    then: (days) => days.min(1),
  }),
})

interface WeekdayPickerProps {
  /** In ascending order; Saturday is 0. */
  selected: readonly number[]
  onChange: (selected: number[]) => void
}

/**
 * The indexes of all days in ascending order. The same array is handed out when all days are
 * chosen, so whoever receives it must not change it in place.
 */
const everyDay = weekdays.map((_, index) => index)

/** Days of the week, one by one or all at once. */
const WeekdayPicker = ({selected, onChange}: WeekdayPickerProps) => {
  // Comparing lengths is enough as long as the selection holds no index twice.
  const isAll = selected.length === everyDay.length
  // Keeps an index when exactly one of two things is true: it is the pressed day, or it was
  // selected. From [1, 3], pressing 3 gives [1] and pressing 0 gives [0, 1, 3]. Filtering everyDay
  // keeps the result in ascending order without a sort.
  const toggle = (day: number) =>
    onChange(everyDay.filter((index) => (index === day) !== selected.includes(index)))
  // The label doubles as the React key, so no weekday may be labelled 'All'. A width of 48 with
  // the button's own height of 48 and radius of 24 makes a circle.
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
      <Box flexDirection="row" flexWrap="wrap" role="group" aria-label="Schedule">
        {weekdays.map((label, index) => day(label, selected.includes(index), () => toggle(index)))}
        {day('All', isAll, () => onChange(isAll ? [] : everyDay))}
      </Box>
    </>
  )
}

/**
 * The choice and the date may be missing while the form is being filled in; the days are required
 * because they start as an empty list.
 */
type Schedule = Partial<Pick<TaskCreationFormData, 'repeatSchedule' | 'completeBy'>> &
  Pick<TaskCreationFormData, 'weekdayIndexes'>

export const RepeatScheduleInput = ({formData, addToFormData, goToNextPage}: TaskStepProps) => {
  const form = useForm<Schedule>({
    initialValues: {repeatSchedule: undefined, weekdayIndexes: []},
    schema: RepeatScheduleValidationSchema,
    validateOnMount: true,
    onSubmit: (schedule) => {
      addToFormData(schedule)
      goToNextPage()
    },
  })
  const {repeatSchedule, weekdayIndexes} = useFormState(form, ({values}) => values)
  // Sets the choice alone. A date or days entered under the other choice stay in the form and are
  // submitted too, so later readers must look at repeatSchedule first.
  const choice = (schedule: RepeatSchedule, label: string) => (
    <ChoiceButton
      label={label}
      isSelected={repeatSchedule === schedule}
      onPress={() => form.setValue('repeatSchedule', schedule)}
      flex={1}
    />
  )

  return (
    <Form form={form}>
      <PageCard>
        <TitleAndDetailsSummary {...formData} />
        <Text variant="h3" mt={10} mb={15}>
          How Often?
        </Text>
        <Box
          flexDirection="row"
          gap={10}
          mb={30}
          accessibilityRole="radiogroup"
          accessibilityLabel="How Often?"
        >
          {choice(RepeatSchedule.ONCE, 'One-off')}
          {choice(RepeatSchedule.WEEKLY, 'Recurring')}
        </Box>
        {repeatSchedule === RepeatSchedule.ONCE ? (
          <ZuntoDatePicker
            name={form.name('completeBy')}
            label="Complete by"
            placeholder="Month, Day, Year"
          />
        ) : null}
        {repeatSchedule === RepeatSchedule.WEEKLY ? (
          <WeekdayPicker
            selected={weekdayIndexes}
            onChange={(indexes) => form.setValue('weekdayIndexes', indexes)}
          />
        ) : null}
        <SubmitButton mt={30} label="Next" />
      </PageCard>
    </Form>
  )
}
