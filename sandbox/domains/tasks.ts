import {addDays, dayOf, isDay, latest, startOfWeek, weekday, type Day} from '../worlds/days'
import type {World} from '../worlds/World'
import {optionalText, text, type Input} from './input'
import {childOf, inCareOf, nameOf, parentOf, type Member} from './members'
import {toCents, toMoney, type Cents} from './money'
import {notify} from './notifications'
import {notFound, refuse} from './Refusal'

export interface TaskTemplate {
  taskTemplateId: string
  memberId: string
  name: string
  details: string
  category: string
  repeatSchedule: string
  /** {start, rules: [{measure: "daysOfWeek", units}]}, Saturday being 0; handed back as it came. */
  momentRecurOptions: Input
  payoutAmount: Cents
  isDeleted: boolean
}

export interface TaskInstance {
  taskInstanceId: string
  dueDate: Day
  completedAt: string | null
}

/** What one pay day pays for one task, once every instance is done. */
export interface TaskPayout {
  taskPayoutId: string
  taskTemplateId: string
  memberId: string
  payoutAmount: Cents
  payoutDate: Day
  taskInstances: TaskInstance[]
  isSettled: boolean
}

/** A week ends on Friday and is paid the day after. */
export const payDayAfter = (day: Day) => addDays(startOfWeek(day), 7)

/** The first pay day that is still to be settled, though it may have come. */
export const nextPayDay = (world: World) => payDayAfter(world.settledPayDay)

const daysOfWeek = ({momentRecurOptions}: TaskTemplate): number[] => {
  const [rule] = (momentRecurOptions.rules ?? []) as {units?: number[]}[]
  return rule?.units ?? []
}

const dueDays = (template: TaskTemplate, from: Day): Day[] => {
  if (template.repeatSchedule === 'ONCE') return [from]
  const days = Array.from({length: 7 - weekday(from)}, (_, count) => addDays(from, count))
  return days.filter((day) => daysOfWeek(template).includes(weekday(day)))
}

/** Opens the payout of the week that the day lies in, with what is still due in it. */
export const openPayout = (world: World, template: TaskTemplate, from: Day): TaskPayout => {
  const payout: TaskPayout = {
    taskPayoutId: world.newId('payout'),
    taskTemplateId: template.taskTemplateId,
    memberId: template.memberId,
    payoutAmount: template.payoutAmount,
    // A day of a week that has been paid already is paid with the next one.
    payoutDate: latest(payDayAfter(from), nextPayDay(world)),
    taskInstances: dueDays(template, from).map((dueDate) => ({
      taskInstanceId: world.newId('task'),
      dueDate,
      completedAt: null,
    })),
    isSettled: false,
  }
  world.taskPayouts.push(payout)
  return payout
}

export const createTask = (world: World, caller: Member, childId: string, input: Input): TaskPayout => {
  const child = childOf(world, caller, childId)
  const momentRecurOptions = (input.momentRecurOptions ?? {}) as Input
  const start = String(momentRecurOptions.start ?? '').slice(0, 10)
  const payoutAmount = toCents(input.payoutAmount)
  if (payoutAmount < 0) return refuse({message: 'A task can’t cost the child money.'})
  const template: TaskTemplate = {
    taskTemplateId: world.newId('template'),
    memberId: child.memberId,
    name: text(input, 'name'),
    details: String(input.details ?? ''),
    category: text(input, 'category'),
    repeatSchedule: text(input, 'repeatSchedule'),
    momentRecurOptions,
    payoutAmount,
    isDeleted: false,
  }
  world.taskTemplates.push(template)
  notify(world, child, 'TASK', `${nameOf(caller)} has a new task for you: ${template.name}.`)
  // In Vancouver it may be Friday still, while the week has been paid in Toronto.
  const today = dayOf(world.now(), optionalText(input, 'timeZone') ?? world.timeZone)
  // A weekly task begins with what is left of the week, whatever its rule starts with.
  const first = template.repeatSchedule === 'ONCE' && isDay(start) ? start : world.settledPayDay
  return openPayout(world, template, latest(today, first))
}

export const deleteTask = (world: World, caller: Member, childId: string, taskTemplateId: string) => {
  const child = childOf(world, caller, childId)
  const template = world.taskTemplates.find(
    (each) => each.taskTemplateId === taskTemplateId && each.memberId === child.memberId && !each.isDeleted,
  )
  if (!template) return notFound('task')
  template.isDeleted = true
  world.taskPayouts = world.taskPayouts.filter(
    (each) => each.taskTemplateId !== taskTemplateId || each.isSettled,
  )
}

/** Only the child ticks its tasks. */
export const tickTask = (world: World, caller: Member, taskInstanceId: string, input: Input) => {
  const payout = world.taskPayouts.find(
    (each) =>
      each.memberId === caller.memberId &&
      !each.isSettled &&
      each.taskInstances.some((instance) => instance.taskInstanceId === taskInstanceId),
  )
  const instance = payout?.taskInstances.find((each) => each.taskInstanceId === taskInstanceId)
  if (!instance) return notFound('task')
  instance.completedAt = input.completed === true ? world.timestamp() : null
  const name = world.taskTemplates.find((each) => each.taskTemplateId === payout?.taskTemplateId)?.name
  if (instance.completedAt)
    notify(world, parentOf(world, caller), 'TASK', `${nameOf(caller)} has done ${name}.`)
  return {taskInstanceId, completedAt: instance.completedAt}
}

export const activePayouts = (world: World, caller: Member, memberId: string) => {
  const child = inCareOf(world, caller, memberId)
  return world.taskPayouts.filter((payout) => payout.memberId === child.memberId && !payout.isSettled)
}

export const isDone = ({taskInstances}: TaskPayout) =>
  taskInstances.length > 0 && taskInstances.every(({completedAt}) => completedAt)

export const showPayout = (world: World, payout: TaskPayout) => {
  const {taskPayoutId, taskTemplateId, payoutAmount, payoutDate, taskInstances} = payout
  const template = world.taskTemplates.find((each) => each.taskTemplateId === taskTemplateId)
  const {name, details, category, repeatSchedule, momentRecurOptions} = template ?? {}
  return {
    taskPayoutId,
    payoutDate,
    taskInstances,
    payoutAmount: toMoney(payoutAmount),
    taskTemplate: {taskTemplateId, name, details, category, repeatSchedule, momentRecurOptions},
  }
}
