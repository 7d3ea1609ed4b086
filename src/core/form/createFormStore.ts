import type {AnyObjectSchema, ValidationError} from 'yup'
import {runAfterInteractions} from '@/platform/interactions'
import {isSame} from './isSame'

type Nested = Record<string, unknown>

const getPath = (record: object, path: string): unknown =>
  path.split('.').reduce<unknown>((value, key) => (value as Nested | undefined)?.[key], record)

/** A copy of the record with one nested value replaced. */
const setPath = <R extends object>(record: R, path: string, value: unknown): R => {
  const [key, ...rest] = path.split('.')
  const inner = (record as Nested)[key]
  const next = rest.length ? setPath((inner as object | undefined) ?? {}, rest.join('.'), value) : value
  return {...record, [key]: next}
}

export type Values = Record<string, unknown>

declare const valueOf: unique symbol

/** The path of a field whose form has such a value: `form.name('email')`. Any other text is refused. */
export type FieldName<T = string> = string & {readonly [valueOf]: T}

/** A field, or one of a record that it holds. */
type Path<V> = (keyof V & string) | `${keyof V & string}.${string}`

export interface FormState<V extends object = Values> {
  values: V
  /** The first message of each invalid field, by dotted path. */
  errors: Record<string, string>
  touched: Record<string, boolean>
  isValid: boolean
  /** The values differ from those that the form started with, or that were last submitted with success. */
  isChanged: boolean
  isSubmitting: boolean
  /** Valid values have been submitted, whatever came of it. */
  isSubmitted: boolean
}

export interface FormOptions<V extends object = Values> {
  initialValues: V
  schema?: AnyObjectSchema
  /** Whether the fields know that they are invalid before anything has been typed. */
  validateOnMount?: boolean
  /** May return how its request ended: after a refusal the values still count as changed. */
  onSubmit?: (values: V) => unknown
}

const isRefusal = (result: unknown) =>
  typeof result === 'object' && result !== null && 'ok' in result && !result.ok

const errorsOf = (failure: ValidationError) => {
  const all = failure.inner.length > 0 ? failure.inner : [failure]
  const errors: Record<string, string> = {}
  for (const {path, message} of all) if (path && !(path in errors)) errors[path] = message
  return errors
}

/** Holds a form's values and checks all of them whenever one changes, because rules may compare fields. */
export const createFormStore = <V extends object = Values>(options: FormOptions<V>) => {
  let {schema, onSubmit} = options
  const startWith = (values: V): FormState<V> => ({
    values,
    errors: {},
    touched: {},
    isValid: true,
    isChanged: false,
    isSubmitting: false,
    isSubmitted: false,
  })
  let startingValues = options.initialValues
  let state = startWith(startingValues)
  const listeners = new Set<() => void>()
  const tidyings = new Set<() => void | Promise<void>>()
  let holds = 0
  const hold = () => {
    let hasEnded = false
    holds += 1
    return () => {
      if (!hasEnded) holds -= 1
      hasEnded = true
    }
  }

  const change = (next: Partial<FormState<V>>) => {
    state = {...state, ...next}
    listeners.forEach((listener) => listener())
  }

  const validate = (): boolean => {
    if (!schema) return true
    let errors: Record<string, string> = {}
    try {
      schema.validateSync(state.values, {abortEarly: false})
    } catch (failure) {
      if ((failure as Error).name !== 'ValidationError') throw failure
      errors = errorsOf(failure as ValidationError)
    }
    const isValid = Object.keys(errors).length === 0
    change({errors, isValid})
    return isValid
  }

  const setValues = (values: Partial<V>) => {
    const next = {...state.values, ...values}
    change({values: next, isChanged: !isSame(next, startingValues)})
    validate()
  }

  if (options.validateOnMount) validate()

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** A screen's schema and handler may be made anew with every drawing. */
    update: (next: Pick<FormOptions<V>, 'schema' | 'onSubmit'>) => {
      schema = next.schema
      onSubmit = next.onSubmit
    },
    name: <Name extends keyof V & string>(name: Name) => name as string as FieldName<NonNullable<V[Name]>>,
    getValue: (name: Path<V>) => getPath(state.values, name),
    setValue: (name: Path<V>, value: unknown) => setValues(setPath(state.values, name, value) as Partial<V>),
    setValues,
    setTouched: (name: Path<V>) => {
      if (!state.touched[name]) change({touched: {...state.touched, [name]: true}})
      validate()
    },
    validate,
    /**
     * Runs before each submit: a phone's button is pressed without the field being left. A field that is still being
     * filled in may return the end of that, and the submit waits for it.
     */
    tidyBeforeSubmit: (tidy: () => void | Promise<void>) => {
      tidyings.add(tidy)
      return () => void tidyings.delete(tidy)
    },
    /**
     * Nothing is typed or submitted until the end that it returns. A key would send again what a button is still
     * confirming, and what is typed now would go with the page.
     */
    hold,
    isHeld: () => holds > 0,
    /** Starts again, from other values where they are given. */
    reset: (values: V = options.initialValues) => {
      startingValues = values
      change(startWith(values))
      validate()
    },
    /** Shows every error; submits valid values once, however often it is asked while it runs. */
    submit: async () => {
      if (holds > 0) return
      const arriving = [...tidyings].map((tidy) => tidy()).filter(Boolean)
      const end = hold()
      let isDone = false
      try {
        if (arriving.length > 0) {
          change({isSubmitting: true})
          await Promise.all(arriving)
        }
        const isValid = validate()
        const shown = Object.keys(state.errors).map((name) => [name, true])
        change({touched: {...state.touched, ...Object.fromEntries(shown)}})
        if (!isValid) return
        const {values} = state
        change({isSubmitting: true, isSubmitted: true})
        isDone = !isRefusal(await onSubmit?.(values))
        if (isDone) startingValues = values
      } finally {
        if (isDone) runAfterInteractions(end)
        else end()
        change({isSubmitting: false, isChanged: !isSame(state.values, startingValues)})
      }
    },
  }
}

export type FormStore<V extends object = Values> = ReturnType<typeof createFormStore<V>>
