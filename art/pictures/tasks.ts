/*
 * Draws the chores, the status badges and the pictures for tasks and allowances. A chore appears
 * either bare in an `icon` or, through `chore`, on a pale disc whose colour each entry picks. The
 * clipboard and the calendar page are exported unframed, so that other pictures can place and
 * scale them before framing; the record below uses them in the same way.
 */
import {at, circle, type Piece, quiet} from '../language/canvas'
import {baby} from '../language/characters'
import {bed, dog, mower, ownTask, snowShovel, sprayBottle, washer, wheelieBin} from '../language/chores'
import {clockBadge, cross, doneBadge, plusBadge, tick} from '../language/marks'
import {type HueName, hues, paper} from '../language/palette'
import {againBadge, party} from '../language/signs'
import {calendarPage, clipboard, coin} from '../language/things'
import {badge, icon, marked, markedScene, scene} from './frame'

/** A chore on the disc that all chores share. */
const chore = (hue: HueName, thing: Piece) =>
  scene(circle(0, 0, 57, {fill: hues[hue].light, width: 0}), at(0, 0, thing, {scale: 1.1}))

/**
 * Three rows, 16 units apart: the ticks' y values -12, 4 and 20 have to match those of the lines
 * in the path beside them. The last line is shorter, 8 units against 13. The stroke colour reaches
 * the ticks alone; the lines are black.
 */
const ticked = (stroke: string = hues.green.shade): Piece =>
  [-12, 4, 20].map((y) => at(-11, y, tick(stroke, 7), {scale: 0.55})).join('') +
  `<path d="M1 -12H14M1 4H14M1 20H9" stroke="#000000" stroke-width="4" stroke-linecap="round"/>`

/**
 * A bare piece, not a picture: users wrap it themselves. A change to it shows in the monsters and
 * tutorials as well.
 */
export const taskList = clipboard(ticked())
/**
 * The calendar page takes its content as an argument, here a coin.
 */
export const weeklyPay = calendarPage(coin(15))

/**
 * The badge is part of the icon before `quiet` sees it, so the disabled entry greys both together.
 */
const setTask = icon(marked(taskList, plusBadge('pink')))

/**
 * `taskCreatedIcon` shrinks the clipboard before the badge is added, so the badge keeps its size.
 * `setAllowanceNew` repeats the disc of `chore` instead of calling it, as its page sits 3 units
 * lower; a new radius has to be set in both places.
 */
export const tasks = {
  CLEANING: icon(sprayBottle()),
  LAWN_MOWING: icon(mower()),
  PET_CARE: icon(dog()),
  BABY_SITTING: icon(at(0, 1, baby(), {scale: 0.92})),
  LAUNDRY: icon(washer()),
  TAKING_OUT_GARBAGE: icon(wheelieBin()),
  SNOW_SHOVELING: icon(at(0, 1, snowShovel(), {scale: 0.95})),
  OTHER: icon(at(-1, -1, ownTask(), {scale: 0.95})),

  CLEANING_NEW: chore('yellow', sprayBottle()),
  MAKING_BED_NEW: chore('purple', bed()),
  LAWN_MOWING_NEW: chore('blue', mower()),
  PET_CARE_NEW: chore('pink', dog()),
  BABY_SITTING_NEW: chore('yellow', baby('blue')),
  LAUNDRY_NEW: chore('pink', washer()),
  TAKING_OUT_GARBAGE_NEW: chore('yellow', wheelieBin()),
  SNOW_SHOVELING_NEW: chore('blue', snowShovel()),
  OTHER_NEW: chore('green', ownTask()),

  tasksIcon: icon(taskList),
  setTask,
  setTaskDisabled: quiet(setTask),
  taskCreatedIcon: scene(party(6), markedScene(at(0, 0, taskList, {scale: 0.85}), doneBadge())),

  completedTaskIcon: badge(doneBadge()),
  completedTaskIconNew: badge(circle(0, 0, 20, {fill: hues.green.base}), tick(undefined, 7)),
  incompleteTaskIcon: badge(circle(0, 0, 20, {fill: hues.red.base}), cross(paper, 7)),
  overdueTaskIcon: badge(clockBadge('red')),
  recurringTaskIcon: badge(againBadge()),

  allowanceIcon: icon(weeklyPay),
  setAllowanceNew: scene(
    circle(0, 0, 57, {fill: hues.yellow.light, width: 0}),
    at(0, 3, weeklyPay, {scale: 1.1}),
  ),
  setAllowanceIcon: scene(markedScene(weeklyPay, doneBadge())),
}
