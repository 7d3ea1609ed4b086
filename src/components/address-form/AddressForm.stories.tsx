/*
 * Shows the address form in the catalogue, inside a form of its own that starts with an empty
 * address.
 */
import {Form, useForm} from '@/core/form/Form'
import {story, type StoryGroup} from '@/component-catalogue/story'
import {FormFrame} from '../storyFrames'
import {AddressForm} from './AddressForm'

const Address = () => {
  // `address` is the record that `form.name('address')` points to; the fields below it are named
  // as its parts.
  const form = useForm({initialValues: {address: {}}})
  return (
    <Form form={form}>
      <AddressForm addressType={form.name('address')} />
    </Form>
  )
}

export const addressFormStories: StoryGroup = {
  kind: 'AddressForm',
  Frame: FormFrame,
  stories: [story('with suggestions', Address)],
}
