/*
 * Ties a drop-down list to one field of the report form: the list starts from the field's value
 * and hands each choice back to it.
 */
import {DropListPicker} from '../controls'
import {useReportField} from '../submission/useReportField'

interface Options {
  options: readonly {key: string; value: string}[]
}

interface FieldSelectorProps extends Options {
  name: 'JIRAProject' | 'JIRAIssueType' | 'slackChannel'
  label: string
}

/** Chooses the value of one field of the report. */
export const FieldSelector = ({name, label, options}: FieldSelectorProps) => {
  // The error is held back until the field has been touched.
  const {value, error, isTouched, setValue} = useReportField(name)
  return (
    <DropListPicker
      label={label}
      placehoder={label}
      options={options}
      defaultValue={value}
      onChange={setValue}
      error={isTouched ? error : undefined}
    />
  )
}
