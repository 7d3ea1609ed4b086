import {ZuntoDatePicker} from '@/components/fields/ZuntoDatePicker'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm, useFormState} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Text} from '@/design-system/components/Text'
import {RepeatSchedule} from '@/store/earn/types'
import {ChoiceButton} from './ChoiceButton'
import {RepeatScheduleValidationSchema} from './RepeatScheduleValidationSchema'
import {TitleAndDetailsSummary} from './TitleAndDetailsSummary'
import type {TaskCreationFormData, TaskStepProps} from './types'
import {WeekdayPicker} from './WeekdayPicker'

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
        <Box flexDirection="row" gap={10} mb={30} accessibilityRole="radiogroup">
          {choice(RepeatSchedule.ONCE, 'One-off')}
          {choice(RepeatSchedule.WEEKLY, 'Recurring')}
        </Box>
        {repeatSchedule === RepeatSchedule.ONCE ? (
          <ZuntoDatePicker name="completeBy" label="Complete by" placeholder="Month, Day, Year" />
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
