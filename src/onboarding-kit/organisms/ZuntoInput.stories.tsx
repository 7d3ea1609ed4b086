/*
 * Shows form fields working together in one real form: one starts filled, one is optional and
 * typed as a password, one is required but empty. The form holds the values, and each field finds
 * its own through the name that the form gives out.
 */
import {object, string} from 'yup'
import {Form, useForm} from '@/core/form/Form'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {KeyboardAwareScroll} from '@/platform/keyboardAwareScroll'
import {ZuntoInput} from './ZuntoInput'

const schema = object({
  firstName: string().required(),
  middleName: string(),
  lastName: string().required(),
})

const Names = () => {
  const form = useForm({
    initialValues: {firstName: 'something', middleName: '', lastName: ''},
    schema,
    // Nothing in this story submits the form.
    onSubmit: () => {},
  })
  return (
    <Form form={form}>
      <KeyboardAwareScroll contentContainerStyle={{padding: 10}}>
        <ZuntoInput label="First Name" name={form.name('firstName')} />
        <ZuntoInput label="Middle Name" name={form.name('middleName')} secureTextEntry />
        <ZuntoInput label="Last Name" name={form.name('lastName')} />
      </KeyboardAwareScroll>
    </Form>
  )
}

export const zuntoInputStories: StoryGroup = {
  kind: 'organisms',
  stories: [story('ZuntoInput', Names)],
}
