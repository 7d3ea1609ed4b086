/*
 * Shows ZuntoDatePicker in the component catalogue inside a real form, with the validation used
 * for a date of birth, so that its error can be seen as well.
 */
import {object} from 'yup'
import {Form, useForm} from '@/core/form/Form'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {FormFrame} from '../storyFrames'
import {DOBValidation} from '../validations/DOBValidation'
import {ZuntoDatePicker} from './ZuntoDatePicker'

const DateOfBirth = () => {
  const schema = object({born: DOBValidation(6, 18, 'Between 6 and 18 years old')})
  // Undefined means that no date is chosen yet, so the placeholder shows at first.
  const form = useForm({initialValues: {born: undefined}, schema})
  return (
    <Form form={form}>
      <ZuntoDatePicker name={form.name('born')} label="Date of birth" placeholder="Choose a date" />
    </Form>
  )
}

export const datePickerStories: StoryGroup = {
  kind: 'ZuntoDatePicker',
  Frame: FormFrame,
  stories: [story('date of birth', DateOfBirth)],
}
