/*
 * Asks for a title and details under the icon and name of the chosen category, then stores both
 * and moves on. The category must already be in the form data, since the icon, heading and
 * placeholders are looked up by it. The two inputs are tied to the form by plain names, which have
 * to match the keys of the initial values.
 */
import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {ZuntoInput} from '@/components/fields/ZuntoInput'
import {PageCard} from '@/components/PageCard'
import {SubmitButton} from '@/components/SubmitButton'
import {Form, useForm} from '@/core/form/Form'
import {getTaskIconNew} from '@/design-system/assets/images'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {DetailPlaceholders, TaskTypeDisplayValues, TitlePlaceholders} from './categories'
import type {TaskStepProps} from './types'

export const TitleAndDetailsInput = ({formData: {category}, addToFormData, goToNextPage}: TaskStepProps) => {
  // Submitting the title focuses the details through this ref; the optional call does nothing
  // while that input is not mounted.
  const details = useRef<TextInput>(null)
  const form = useForm({
    initialValues: {title: '', details: ''},
    onSubmit: (values) => {
      // Both texts are stored even when empty, and readers fall back to the category's name.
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
          name="title"
          label="Title"
          placeholder={TitlePlaceholders[category]}
          maxLength={30}
          spellCheck={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => details.current?.focus()}
        />
        <ZuntoInput
          name="details"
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
