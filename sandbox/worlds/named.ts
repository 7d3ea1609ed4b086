/*
 * Holds the recipes of the worlds that can be asked for by name, and makes a world from one of
 * them. Each name leads to a function, so a recipe that depends on the current time is worked out
 * anew whenever its world is made. makeNamedWorld lays the caller's changes over the recipe one
 * level deep: a given children list or parent replaces the recipe's whole one.
 */
import {addDays, weekday} from './days'
import {makeWorld} from './makers'
import type {ChildRecipe, WorldRecipe} from './recipe'
import {momentOf} from './time'
import {World} from './World'

/**
 * Days count from Saturday as 0, so the driveway is due on Saturdays and Wednesdays and the
 * garbage on Tuesdays.
 */
const noah: ChildRecipe = {
  firstName: 'Noah',
  age: 15,
  balance: '35.00',
  allowance: '15.00',
  accentColor: 'green',
  physicalCard: {physicalCardStatus: 'ACTIVE'},
  trivias: 11,
  tasks: [
    {name: 'Shovel the driveway', category: 'SNOW_SHOVELING', payoutAmount: '8.00', days: [0, 4]},
    {name: 'Take out the garbage', category: 'TAKING_OUT_GARBAGE', payoutAmount: '3.50', days: [3]},
  ],
}

const maya: ChildRecipe = {
  firstName: 'Maya',
  age: 11,
  balance: '20.00',
  allowance: '8.00',
  accentColor: 'purple',
  trivias: 4,
  tasks: [
    {name: 'Make your bed', category: 'MAKING_BED', payoutAmount: '4.00', days: [0, 1, 2, 3, 4, 5, 6]},
    {
      name: 'Feed Biscuit',
      details: 'One scoop, fresh water.',
      category: 'PET_CARE',
      payoutAmount: '5.00',
      days: [1, 3, 5],
    },
  ],
}

/**
 * Leo is only invited, so he gets no card by default, and the played history passes him over.
 */
const FAMILY: WorldRecipe = {
  hasHistory: true,
  parent: {firstName: 'Claire', balance: '320.00', nickName: 'Mom'},
  children: [
    noah,
    {...maya, isCardLocked: true, physicalCard: {physicalCardStatus: 'ORDERED'}},
    {firstName: 'Leo', age: 8, registrationStatus: 'invited', accentColor: 'pink'},
  ],
}

const TWO_KIDS: WorldRecipe = {
  parent: {balance: '250.00'},
  children: [
    {firstName: 'Noah', age: 15, balance: '60.00', accentColor: 'green'},
    {firstName: 'Maya', age: 11, balance: '40.00', accentColor: 'purple'},
  ],
}

/** The next Friday morning: whatever is earned this week is paid tomorrow. */
const nextFriday = () => {
  // This world is made only to read the machine's current day and time zone. On a Tuesday, weekday
  // 3, Friday is 6 - 3 = 3 days away; on a Friday the result is 10:00 of the same day, even if
  // that has passed.
  const world = new World()
  const friday = addDays(world.today(), 6 - weekday(world.today()))
  return new Date(momentOf(friday, '10:00', world.timeZone)).toISOString()
}

/** Recipes of the worlds that have a name. */
export const namedWorlds = {
  family: () => FAMILY,
  'family-with-two-kids': () => TWO_KIDS,
  'new-parent': (): WorldRecipe => ({parent: {registrationStatus: 'activated'}}),
  'features-off': (): WorldRecipe => ({...FAMILY, features: false}),
  outage: (): WorldRecipe => ({
    ...FAMILY,
    config: {SERVICE_OUTAGE: {message: 'Some services are unavailable. We are working on it.'}},
  }),
  'card-lost': (): WorldRecipe => ({
    ...TWO_KIDS,
    children: [
      {
        ...noah,
        physicalCard: {
          physicalCardStatus: 'FROZEN',
          physicalCardReplacements: [
            {requestedAt: new Date().toISOString(), userType: 'Child', replacementReason: 'LOST_STOLEN'},
          ],
        },
      },
      maya,
    ],
  }),
  'payday-tomorrow': (): WorldRecipe => ({...FAMILY, now: nextFriday()}),
} satisfies Record<string, () => WorldRecipe>

/**
 * Derived from the keys above, which satisfies keeps as literal names; adding a recipe there is
 * enough to add a name here.
 */
export type WorldName = keyof typeof namedWorlds

/**
 * Looks at own keys only, so that inherited names such as 'toString' don't pass for worlds.
 */
export const isWorldName = (name: unknown): name is WorldName =>
  typeof name === 'string' && Object.hasOwn(namedWorlds, name)

/** A named world, changed where the recipe says so. */
export const makeNamedWorld = (name: WorldName, changes: WorldRecipe = {}) =>
  makeWorld({...namedWorlds[name](), ...changes})
