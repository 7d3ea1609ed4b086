import type {ComponentType, PropsWithChildren} from 'react'

/** A live control of one property while its story shows. */
export interface Knob<Value = unknown> {
  type: 'boolean' | 'text' | 'number' | 'choice'
  label: string
  initial: Value
  /** What a choice offers: the shown label and the value behind it. */
  options?: Readonly<Record<string, Value>>
  group?: string
}

type KnobSet = Record<string, Knob>
type ValuesOf<Knobs extends KnobSet> = {
  [Name in keyof Knobs]: Knobs[Name] extends Knob<infer Value> ? Value : never
}

export interface Story {
  name: string
  /** Draws the component; its properties are the knobs' values. */
  Sample: ComponentType<Record<string, unknown>>
  knobs: KnobSet
}

export interface StoryGroup {
  kind: string
  /** Stands around each story of the group. */
  Frame?: ComponentType<PropsWithChildren>
  stories: readonly Story[]
}

export const story = <Knobs extends KnobSet>(
  name: string,
  Sample: ComponentType<ValuesOf<Knobs>>,
  knobs?: Knobs,
): Story => ({name, Sample: Sample as Story['Sample'], knobs: knobs ?? {}})

export const booleanKnob = (label: string, initial = false): Knob<boolean> => ({
  type: 'boolean',
  label,
  initial,
})

export const textKnob = (label: string, initial = '', group?: string): Knob<string> => ({
  type: 'text',
  label,
  initial,
  group,
})

export const numberKnob = (label: string, initial: number, group?: string): Knob<number> => ({
  type: 'number',
  label,
  initial,
  group,
})

export const choiceKnob = <Value>(
  label: string,
  options: Readonly<Record<string, Value>>,
  initial: NoInfer<Value>,
  group?: string,
): Knob<Value> => ({type: 'choice', label, options, initial, group})

/** Options that are shown by the very names that they stand for. */
export const sameNames = <Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as Record<Name, Name>
