/*
 * Runs the creation of a task as a flow of steps, from category to confirmation. StepFlow gets the
 * list of steps and the values shared by them; each step reads the data gathered so far, adds its
 * own part and asks for the next page. The order of the list matters, since later steps rely on
 * what earlier ones stored. The first two steps are defined here, the others are imported.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {StepFlow, type Step} from '@/components/form-flow/StepFlow'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {nickNameOrFirstName} from '@/core/format/names'
import {getTaskIconNew} from '@/design-system/assets/images'
import {Box} from '@/design-system/components/Box'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {TouchableBox} from '@/design-system/components/TouchableBox'
import {useScreenParams} from '@/routing/screen'
import {useAppSelector} from '@/store/hooks'
import {getMemberById} from '@/store/members/selectors'
import {TaskCategories, TaskTypeDisplayValues, DetailPlaceholders, TitlePlaceholders} from './categories'
import {PayInput} from './PayInput'
import {RepeatScheduleInput} from './RepeatScheduleInput'
import {TaskConfirmation} from './TaskConfirmation'
import type {TaskStepProps, TaskCreationFormData, TaskCreationShared} from './types'

/**
 * One press is the whole step: it records the category and goes on, with no separate button to
 * confirm.
 */
const TaskCategoryInput = ({addToFormData, goToNextPage}: TaskStepProps) => (
  <Box flexDirection="row" flexWrap="wrap" p={10}>
    {TaskCategories.map((category) => (
      <Box key={category} width="50%" p={10}>
        <TouchableBox
          card
          p={15}
          // Room for a name of two lines, so that all are alike.
          minHeight={140}
          flexGrow={1}
          alignItems="center"
          justifyContent="center"
          onPress={() => {
            // Adding comes before turning the page, as the title step looks up its heading and
            // hints by category.
            addToFormData({category})
            goToNextPage()
          }}
        >
          <Image source={getTaskIconNew(category)} width={60} height={60} />
          <Text variant="body1" textAlign="center" mt={10}>
            {TaskTypeDisplayValues[category]}
          </Text>
        </TouchableBox>
      </Box>
    ))}
  </Box>
)

/**
 * Collects an optional title and details. The form has no schema, so both may stay empty: the
 * confirmation then shows the category's name as the title and leaves the details out. The lengths
 * of 30 and 75 are enforced by the inputs alone.
 */
const TitleAndDetailsInput = ({formData: {category}, addToFormData, goToNextPage}: TaskStepProps) => {
  // Lets the title field hand the focus to the details field. With submitBehavior "submit" the
  // title does not blur first, so the keyboard stays up during the move.
  const details = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {title: '', details: ''},
    onSubmit: (values) => {
      addToFormData(values)
      goToNextPage()
    },
  })

  return (
    <Form form={form}>
      <PageCard>
        <Image source={getTaskIconNew(category)} width={80} height={80} alignSelf="center" />
        <Text variant="h2" accessibilityRole="header" textAlign="center" mt={15} mb={30}>
          {TaskTypeDisplayValues[category]}
        </Text>
        <ZuntoInput
          name={form.name('title')}
          label="Title"
          placeholder={TitlePlaceholders[category]}
          maxLength={30}
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => details.current?.focus()}
        />
        <ZuntoInput
          name={form.name('details')}
          label="Details"
          placeholder={DetailPlaceholders[category]}
          maxLength={75}
          spellCheck={false}
          returnKeyType="next"
          textInputRef={details}
          style={{marginTop: 20}}
        />
        <SubmitButton mt={30} label="Next" />
      </PageCard>
    </Form>
  )
}

const withClose = {showPrimaryElement: true, showSecondaryElement: true}

/**
 * Kept outside the component, so each render passes the same array. The category must be known
 * before the title step, and the schedule before the payout step, whose label depends on it. In
 * the first entry showPrimaryElement stands after the spread; placed before it, withClose would
 * turn it back to true.
 */
const steps: Step<TaskCreationFormData, TaskCreationShared>[] = [
  {stepName: 'Select Category', component: TaskCategoryInput, ...withClose, showPrimaryElement: false},
  {stepName: 'Title and Details', component: TitleAndDetailsInput, ...withClose},
  {stepName: 'Repeat Schedule Selection', component: RepeatScheduleInput, ...withClose},
  {stepName: 'Payout', component: PayInput, ...withClose},
  {stepName: 'Task Confirmation', component: TaskConfirmation, ...withClose},
]

/** A parent gives a child a paid task, for once or for every week. */
export const TaskCreation = () => {
  // The child's id serves twice: here to find the name for the title label, and as a shared value
  // for the request in the confirmation.
  const {childMemberId, navigatedFromTab} = useScreenParams('TaskCreation')
  const child = useAppSelector((state) => getMemberById(state, childMemberId))
  return (
    <StepFlow
      title="New Task"
      titleLabel={`New Task for ${nickNameOrFirstName(child)}`}
      steps={steps}
      shared={{childMemberId, navigatedFromTab}}
    />
  )
}
