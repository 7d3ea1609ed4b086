import {useEffect, useEffectEvent} from 'react'
import {useFormField} from '@/core/form/Form'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {OptionsModal, type OptionsModalProps} from './OptionsModal'
import {SelectField, type SelectFieldProps} from './SelectField'

interface SelectOption<Value = unknown> {
  label: string
  /** What the form stores; the label when absent. */
  value?: Value
  /** Runs in place of storing a value. */
  onPress?: () => void
}

interface ModalSelectPickerProps extends Omit<SelectFieldProps, 'onPress' | 'displayText'> {
  name: string
  options: readonly SelectOption[]
  defaultSelection?: SelectOption
  optionsModalProps?: Partial<OptionsModalProps>
}

const storedValue = ({label, value}: SelectOption) => (value === undefined ? label : value)

/** A form's choice from a list that opens in the app-wide modal. */
export const ModalSelectPicker = ({
  name,
  options,
  defaultSelection,
  optionsModalProps,
  ...field
}: ModalSelectPickerProps) => {
  const {value, setValue} = useFormField<unknown>(name)
  const {openModal} = useModalSlot()
  const chosen = options.find((option) => storedValue(option) === value)

  const defaultValue = defaultSelection && storedValue(defaultSelection)
  const preselect = useEffectEvent(() => {
    if (defaultValue !== undefined) setValue(defaultValue)
  })
  // Only another default selects again; the field is the person's from then on.
  useEffect(() => preselect(), [defaultValue])

  const open = () =>
    openModal({
      name: field.label ?? '',
      component: (
        <OptionsModal
          title={field.label}
          options={options.map((option) => ({
            label: option.label,
            onPress: option.onPress ?? (() => setValue(storedValue(option))),
          }))}
          {...optionsModalProps}
        />
      ),
    })

  return <SelectField {...field} displayText={chosen?.label} onPress={open} />
}
