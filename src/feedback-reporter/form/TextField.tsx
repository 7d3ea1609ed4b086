/*
 * Ties the title and description inputs to the form fields of the same names, through one shared
 * component that writes each change back.
 */
import {useFormField} from '@/core/form/Form'
import {TextInput, type TextInputProps} from '../widgets/TextInput'

/** Edits one text of the report and shows what is wrong with it. */
const TextField = ({name, ...input}: TextInputProps & {name: string}) => {
  const {value = '', error, isTouched, setValue} = useFormField(name)
  // The error appears only once the field has been touched, not on a fresh form.
  return <TextInput {...input} value={value} error={isTouched ? error : undefined} onChangeText={setValue} />
}

export const Title = () => <TextField name="title" label="Title" placeholder="What is it about?" />

export const Description = () => (
  <TextField
    name="description"
    label="Description"
    placeholder="What happened, and what did you expect?"
    multiline
    style={{minHeight: 96, textAlignVertical: 'top'}}
  />
)
