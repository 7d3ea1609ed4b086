/*
 * Builds a whole world from a recipe of plain data. makeWorld sets the clock, configuration and
 * limits first, because the family's dates and records are derived from them; then it makes the
 * parent, the children with their cards and tasks, and, if asked, the weeks of history. Defaults
 * fill what a recipe leaves undefined, while null passes through them and leaves a thing out.
 * Locking cards and marking old news as read come last, since both act on what the earlier steps
 * produced.
 */
import {answersAfter} from '../content/played'
import {addAddress} from '../domains/addresses'
import {setAllowance} from '../domains/allowances'
import {cardOf, openCard, setCardStatus} from '../domains/cards'
import {makeConfig} from '../domains/config'
import {saveAnswers} from '../domains/lessons'
import {addMember, type Member} from '../domains/members'
import {toCents} from '../domains/money'
import {sendPasscode} from '../domains/passcodes'
import {orderPhysicalCard} from '../domains/physicalCards'
import {openPayout} from '../domains/tasks'
import {post} from '../domains/transactions'
import {addDays, startOfWeek, weekday, type Day} from './days'
import {playHistory, WEEKS} from './history'
import type {ChildRecipe, ParentRecipe, TaskRecipe, WorldRecipe} from './recipe'
import {at} from './time'
import {World} from './World'

export const PASSWORD = 'Zunto2026!'

const emailOf = (firstName: string) => `${firstName.toLowerCase()}@zunto.example`

/**
 * The balance arrives as a posted deposit, so the transactions explain it. A null balance counts
 * as 0, and then nothing is posted.
 */
const fill = (world: World, member: Member, balance: string | undefined) => {
  const amount = toCents(balance ?? 0)
  if (amount > 0) post(world, member, 'DEPOSIT', amount, 'Opening balance')
}

const makeParent = (world: World, recipe: ParentRecipe = {}): Member => {
  const {balance = '250.00', hasCard = true, ...given} = recipe
  const {firstName = 'Claire', registrationStatus = 'onboarded'} = given
  // Values in given replace the defaults above them. firstName and registrationStatus are set
  // again after it, because an explicit undefined in the recipe would otherwise wipe out their
  // defaults.
  const parent = addMember(world, {
    userType: 'Parent',
    lastName: 'Tremblay',
    email: emailOf(firstName),
    password: PASSWORD,
    dateOfBirth: '1984-05-17',
    lastLogin: registrationStatus === 'onboarded' ? world.timestamp() : undefined,
    hasSeenHome: registrationStatus === 'onboarded',
    accentColor: 'blue',
    ...given,
    firstName,
    registrationStatus,
  })
  if (registrationStatus === 'pendingActivation') sendPasscode(world, parent)
  // Only an onboarded parent gets an address and a card; for the others, balance and hasCard have
  // no effect.
  if (registrationStatus !== 'onboarded') return parent
  addAddress(world, parent, {
    primaryAddress: '290 Bremner Blvd',
    secondaryAddress: 'Unit 1204',
    city: 'Toronto',
    provinceState: 'ON',
    postalCode: 'M5V 3L9',
    mailing: true,
  })
  if (hasCard) {
    openCard(world, parent)
    fill(world, parent, balance)
  }
  return parent
}

const addTask = (world: World, child: Member, {days, doneOn = [], ...recipe}: TaskRecipe) => {
  const week = startOfWeek(world.today())
  // A weekly task starts on this week's Saturday, not today, so that days already gone by have
  // instances which doneOn can mark. A task without days starts today.
  const start = days ? week : world.today()
  const template = {
    taskTemplateId: world.newId('template'),
    memberId: child.memberId,
    name: recipe.name,
    details: recipe.details ?? '',
    category: recipe.category ?? 'OTHER',
    repeatSchedule: days ? 'WEEKLY' : 'ONCE',
    momentRecurOptions: {start, rules: days ? [{measure: 'daysOfWeek', units: days}] : []},
    payoutAmount: toCents(recipe.payoutAmount ?? '5.00'),
    isDeleted: false,
  }
  world.taskTemplates.push(template)
  for (const instance of openPayout(world, template, start).taskInstances) {
    // Days still to come are never marked as done. With doneOn [0, 5] on a Tuesday, Saturday's
    // instance is completed and Thursday's stays open.
    const isDone = doneOn.includes(weekday(instance.dueDate)) && instance.dueDate <= world.today()
    if (isDone) instance.completedAt = world.timestamp()
  }
}

const birthday = (today: Day, age: number): Day =>
  `${Number(today.slice(0, 4)) - age}${addDays(today, -100).slice(4)}`

const makeChild = (world: World, parent: Member, recipe: ChildRecipe = {}): Member => {
  const {
    balance = '40.00',
    hasCard,
    age = 11,
    allowance,
    physicalCard,
    tasks = [],
    trivias,
    ...given
  } = recipe
  const {firstName = 'Maya', registrationStatus = 'activated'} = given
  const isActive = registrationStatus === 'activated'
  // The invite code is made from the name, filled up to four characters: Leo gets LEO7, Maya would
  // get MAYA. familyId stands after given, so a child always joins its parent's family.
  const child = addMember(world, {
    userType: 'Child',
    lastName: parent.lastName,
    email: emailOf(firstName),
    password: isActive ? PASSWORD : '',
    dateOfBirth: birthday(world.today(), age),
    lastLogin: isActive ? world.timestamp() : undefined,
    hasSeenHome: isActive,
    inviteCode: isActive ? undefined : firstName.slice(0, 4).toUpperCase().padEnd(4, '7'),
    ...given,
    familyId: parent.familyId,
    firstName,
    registrationStatus,
  })
  // Without a word from the recipe, an activated child has a card and an invited one has none. An
  // explicit false is kept, as ?? passes over only null and undefined.
  if (hasCard ?? isActive) {
    const card = openCard(world, child)
    card.areDigitsKnown = true
    fill(world, child, balance)
  }
  if (physicalCard) {
    const card = orderPhysicalCard(world, parent, {childId: child.memberId})
    // The card counts as ACTIVE unless the recipe names another status, such as ORDERED or FROZEN.
    Object.assign(card, {physicalCardStatus: 'ACTIVE', ...physicalCard})
  }
  if (allowance) setAllowance(world, parent, child.memberId, {payoutAmount: allowance})
  for (const task of tasks) addTask(world, child, task)
  if (trivias) saveAnswers(world, child, {cmsAnswerIds: answersAfter(trivias)})
  return child
}

const makeFamily = (world: World, {parent: recipe, children = []}: WorldRecipe) => {
  const parent = makeParent(world, recipe)
  children.forEach((child, index) => {
    // Minutes apart, so that the application lists them in this order.
    const createdAt = new Date(world.now().getTime() - (children.length - index) * 60_000).toISOString()
    // Of three children, the first is dated three minutes back and the last one minute. A
    // createdAt in the recipe wins, being spread later.
    makeChild(world, parent, {createdAt, ...child})
  })
}

/** Last of all: a locked card has lived through the weeks before like any other. */
const lockCards = (world: World, {children = []}: WorldRecipe) => {
  // Pairs recipes with members by position, so the parent must be the first member and the
  // children must follow in the recipe's order.
  const [, ...members] = world.members
  children.forEach(({isCardLocked}, index) => {
    if (isCardLocked) setCardStatus(world, cardOf(world, members[index]), 'CANCELLED')
  })
}

export const makeWorld = (recipe: WorldRecipe = {}): World => {
  const world = new World()
  world.timeZone = recipe.timeZone ?? world.timeZone
  if (recipe.now) world.setClock(Date.parse(recipe.now))
  world.config = {...makeConfig(recipe.features), ...recipe.config}
  // Single flags are laid over the finished configuration, so they win over both features and
  // config.
  Object.assign(world.config.FEATURE_FLAGS, recipe.flags)
  Object.assign(world.limits, recipe.limits)
  Object.assign(world.settings, recipe.settings)
  world.pricings = recipe.pricings ?? world.pricings
  world.hasPushes = recipe.hasPushes ?? false
  world.settledPayDay = startOfWeek(world.today())
  if (recipe.hasHistory) {
    // Moves the settled pay day back 28 days, so that playHistory has those weeks to settle. If
    // today is a Thursday, its week began 5 days ago and the history starts 33 days ago.
    const firstDay = addDays(world.settledPayDay, -7 * WEEKS)
    world.settledPayDay = firstDay
    at(world, firstDay, '00:30', () => makeFamily(world, recipe))
    playHistory(world, firstDay)
  } else {
    makeFamily(world, recipe)
  }
  lockCards(world, recipe)
  // Yesterday's news has been read.
  const yesterday = addDays(world.today(), -1)
  for (const notification of world.notifications) {
    // Compared as text: an ISO timestamp that begins with yesterday's date sorts after the bare
    // date, so yesterday's news stays unread. Without history, all of it is marked as read.
    if (notification.sentAt < yesterday || !recipe.hasHistory) notification.readAt = notification.sentAt
  }
  return world
}
