/*
 * Lets a form field be filled from a list in the app-wide modal. A press on the row opens the
 * modal with the options of that moment; choosing one stores its value in the form, or runs the
 * option's own action, and then closes the modal. The row finds its text by looking the form's
 * value up among the options, so the form is the only place where the choice is kept.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {useEffect, useEffectEvent} from 'react'
import type {FieldName} from '@/core/form/createFormStore'
import {useFormField} from '@/core/form/Form'
import {Box} from '@/design-system/components/Box'
import {Card, type CardProps} from '@/design-system/components/Card'
import {Image} from '@/design-system/components/Image'
import {Text} from '@/design-system/components/Text'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {Pressable} from '@/platform/pressable'
import {SelectField, type SelectFieldProps} from './SelectField'

interface ModalOption {
  /**
   * It is also the React key of the row, so labels have to differ within one list.
   */
  label: string
  onPress: () => void
}

interface OptionsModalProps extends CardProps {
  title?: string
  options: readonly ModalOption[]
}

/** A list of choices in the app-wide modal; choosing one acts first and then closes. */
const OptionsModal = ({title, options, ...card}: OptionsModalProps) => {
  const {closeModal} = useModalSlot()
  return (
    <Card flexShrink={1} {...card}>
      <Box flexDirection="row" alignItems="flex-start" justifyContent="space-between">
        <Text variant="h2" accessibilityRole="header" textAlign="center" mb={10} flex={1}>
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={17}
          onPress={() => closeModal()}
          style={styles.close}
        >
          <Image source="closeIcon" width={10} height={10} />
        </Pressable>
      </Box>
      <ScrollView>
        {options.map(({label, onPress}) => (
          <Box key={label} mt={10} borderTopWidth={1} borderColor="black20">
            <Pressable
              accessibilityRole="button"
              onPress={() => {
                onPress()
                closeModal()
              }}
              style={styles.option}
            >
              <Text variant="body1">{label}</Text>
            </Pressable>
          </Box>
        ))}
      </ScrollView>
    </Card>
  )
}

interface SelectOption<Value = unknown> {
  label: string
  /** What the form stores; the label when absent. */
  value?: Value
  /** Runs in place of storing a value. */
  onPress?: () => void
}

/**
 * The picker itself supplies onPress and displayText, so callers can't set them.
 */
interface ModalSelectPickerProps extends Omit<SelectFieldProps, 'onPress' | 'displayText'> {
  name: FieldName<unknown>
  options: readonly SelectOption[]
  defaultSelection?: SelectOption
  /**
   * Spread last onto the modal, so a title or options given here replace the ones derived from the
   * field.
   */
  optionsModalProps?: Partial<OptionsModalProps>
}

/**
 * Only undefined falls back to the label; null, 0, false and an empty text are stored as they are.
 * The option {label: 'No', value: false} stores false, while {label: 'Ontario'} stores 'Ontario'.
 */
const storedValue = ({label, value}: SelectOption) => (value === undefined ? label : value)

/** A form's choice from a list that opens in the app-wide modal. */
export const ModalSelectPicker = ({
  name,
  options,
  defaultSelection,
  optionsModalProps,
  ...field
}: ModalSelectPickerProps) => {
  const {value, setValue} = useFormField(name)
  const {openModal} = useModalSlot()
  // Compared by identity, so an object has to be the very one in the options. Without a match the
  // row shows its placeholder.
  const chosen = options.find((option) => storedValue(option) === value)

  const defaultValue = defaultSelection && storedValue(defaultSelection)
  // An effect event sees the latest setValue without making it a dependency. It runs on mount too,
  // where the default replaces what the form holds; without a default the form is left alone. A
  // default that is an object must keep its identity between renders, or it is selected again.
  const preselect = useEffectEvent(() => {
    if (defaultValue !== undefined) setValue(defaultValue)
  })
  // Only another default selects again; the field is the person's from then on.
  useEffect(() => preselect(), [defaultValue])

  // The element is built at the press, so it carries the options as they were then. An option with
  // its own onPress leaves the form's value untouched, and the row goes on showing the earlier
  // choice.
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

const styles = StyleSheet.create({
  close: {margin: 5, marginLeft: 10},
  option: {height: 50, marginTop: 10, paddingHorizontal: 10, justifyContent: 'center'},
})
