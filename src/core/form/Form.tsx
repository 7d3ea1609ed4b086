import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react'
import {isSame} from './isSame'
import {
  createFormStore,
  type FieldName,
  type FormOptions,
  type FormState,
  type FormStore,
  type Values,
} from './createFormStore'

const FormContext = createContext<FormStore | undefined>(undefined)

const openForms = new Set<() => boolean>()

/** Whether any screen, one beneath others included, holds words that would go with it. */
export const areWordsTyped = () => [...openForms].some((holdsWords) => holdsWords())

/** A form's state for the screen that owns it; hand it to `Form`, and fields inside find it by themselves. */
export const useForm = <V extends object = Values>(options: FormOptions<V>): FormStore<V> => {
  const {schema, onSubmit} = options
  const [form] = useState(() => createFormStore(options))
  const [firstValues] = useState(options.initialValues)
  useEffect(() => form.update({schema, onSubmit}), [form, schema, onSubmit])

  useEffect(() => {
    const holdsWords = () => !isSame(form.getState().values, firstValues)
    openForms.add(holdsWords)
    return () => void openForms.delete(holdsWords)
  }, [form, firstValues])

  return form
}

export const Form = <V extends object>({form, children}: {form: FormStore<V>; children: ReactNode}) => (
  <FormContext.Provider value={form as unknown as FormStore}>{children}</FormContext.Provider>
)

/** The nearest form around. */
export const useFormContext = <V extends object = Values>() => {
  const form = useContext(FormContext)
  if (!form) throw new Error('A form field stands outside a Form')
  return form as unknown as FormStore<V>
}

/** A function that tells whether the form around it takes nothing now. */
export const useFormRest = () => {
  const form = useContext(FormContext)
  return () => form?.isHeld() ?? false
}

/** Hands out the last value again while a new one says the same. */
const keepSame = <T,>() => {
  let last: T | undefined
  return (next: T): T => {
    if (last === undefined || !isSame(last, next)) last = next
    return last as T
  }
}

/** One derived value of a form; draws again only when that value changes. */
export const useFormState = <V extends object, T>(
  form: FormStore<V>,
  select: (state: FormState<V>) => T,
): T => {
  const [keep] = useState(keepSame<T>)
  const read = () => keep(select(form.getState()))
  return useSyncExternalStore(form.subscribe, read, read)
}

/** A field of the record that a field holds. */
export const partOf = <T, Key extends keyof T & string>(name: FieldName<T>, key: Key) =>
  `${name}.${key}` as FieldName<NonNullable<T[Key]>>

/** What a field needs of the nearest form around it. */
export const useFormField = <T,>(name: FieldName<T>) => {
  const form = useFormContext()
  const value = useFormState(form, () => form.getValue(name)) as T | undefined
  const error = useFormState(form, (state) => (state.isValid ? undefined : state.errors[name]))
  const isTouched = useFormState(form, (state) => !!state.touched[name])
  return {
    value,
    error,
    isTouched,
    isInvalid: error !== undefined,
    /** A held form takes nothing. Its fields keep the focus all the same, or a phone's keyboard would jump. */
    isHeld: form.isHeld,
    setValue: (next: T | undefined) => {
      if (!form.isHeld()) form.setValue(name, next)
    },
    /** The value now, also in a handler that was made before the last change. */
    getValue: () => form.getValue(name) as T | undefined,
    touch: () => form.setTouched(name),
  }
}

/** Tells a screen whether a field is valid: once at first, then whenever that changes. */
export const useValidityReport = (isValid: boolean, onValidation?: (isValid: boolean) => void) => {
  const report = useEffectEvent((now: boolean) => onValidation?.(now))
  useEffect(() => report(isValid), [isValid])
}
