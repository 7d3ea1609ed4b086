/*
 * Holds the tutorials for parents and for children as plain data, apart from the components that
 * draw them. A tutorial lists its pages by key, and each key leads both to the art in `PAGES` and
 * to the page's texts. The types tie these together, so a tutorial that names an unknown page
 * doesn't compile.
 */
import type {AnimationName} from '@/design-system/assets/lottieAnimations'
import type {ImageName} from '@/design-system/components/Image'
import type {SvgName} from '@/design-system/components/Svg'
import {metrics} from '@/design-system/theme/metrics'

/** What a page or a tile shows: a drawing, a picture or an animation, by its key. */
export type PageArt = {image: SvgName} | {animation: AnimationName}
export type TileArt = {drawing: SvgName} | {picture: ImageName}

/**
 * These two wrap a name in the shape by which the drawing code tells a still image from an
 * animation.
 */
const image = (name: SvgName) => ({image: name})
const animation = (name: AnimationName) => ({animation: name})

/** The art of each page; its title and body stand in the texts under the same key. */
export const PAGES = {
  addMoney: image('HowToUseSmartCard'),
  retail: image('HowToBuyInStore'),
  onlineShopping: animation('onlineShopping'),
  wallet: animation('wallet'),
  checklist: animation('checklist'),
  inviteKids: animation('invitekids'),
  addFunds: animation('addfunds'),
  reactSpendings: animation('reactions'),
  chores: animation('tasks'),
  zuntoSmartCard: animation('cardwiggle'),
  trackYourSpending: animation('timeline'),
  stayInTheLoop: animation('notifications'),
  payDay: animation('tasks'),
  whatIsPlay: animation('whatIsPlayMonster'),
  whatWillYouLearn: animation('whatIsPlayMonster'),
  whyTriviaLocked: animation('whatIsPlayMonster'),
  smartCardLoad: image('HowToUseSmartCard'),
  buyItemsInStore: image('HowToBuyInStore'),
  buyItemsOnline: animation('onlineShopping'),
  whatIsPlayParent: animation('whatIsPlayMonster'),
  whatDoesPlayOffer: animation('whatIsPlayMonster'),
  seeKidsScore: animation('whatIsPlayMonster'),
  howDoKidsLearn: animation('whatIsPlayMonster'),
  whyTriviaLockedParent: animation('whatIsPlayMonster'),
  whatIsPayDay: animation('wallet'),
  howDoIgetPaidForATask: animation('checklist'),
} satisfies Record<string, PageArt>
/**
 * Stays a union of the exact keys because `PAGES` uses `satisfies`; annotated as a `Record<string,
 * PageArt>`, it would widen to `string`.
 */
export type PageKey = keyof typeof PAGES

/**
 * Only `retail` has a wording of its own for Android: there it gives `retail.bodyAndroid`,
 * elsewhere `retail.body`, while `wallet` gives `wallet.body` on every platform.
 */
export const bodyKey = (page: PageKey) =>
  page === 'retail' && metrics.isAndroid ? 'retail.bodyAndroid' : (`${page}.body` as const)

type Colour = 'zuntoYellow' | 'zuntoBlue' | 'zuntoGreen' | 'zuntoHotPink'

interface Tutorial<Heading extends string> {
  heading: Heading
  image: TileArt
  /**
   * Required with a drawing too, although the tile then stands on white.
   */
  fallbackColor: Colour
  /** Stands on its own screen only, not on the home screen. */
  isOptional?: true
  pages: readonly PageKey[]
}

const PLAY_PAGES: PageKey[] = [
  'whatIsPlayParent',
  'whatDoesPlayOffer',
  'seeKidsScore',
  'howDoKidsLearn',
  'whyTriviaLockedParent',
]

/**
 * Builds a tutorial of a single page whose heading is also the name of its picture, so the heading
 * must be an `ImageName`. The page may be called something else: `tasksAndPayday` opens `chores`
 * for parents and `payDay` for children. The type parameter keeps the heading a literal.
 */
const optional = <Name extends ImageName>(name: Name, fallbackColor: Colour, page: PageKey) =>
  ({heading: name, image: {picture: name}, fallbackColor, isOptional: true, pages: [page]}) as const

/**
 * `as const` keeps the headings as literals, while `satisfies` checks each entry without widening
 * it to `string`.
 */
export const PARENT_TUTORIALS = [
  optional('inviteKids', 'zuntoYellow', 'inviteKids'),
  optional('tasksAndPayday', 'zuntoBlue', 'chores'),
  optional('reactSpendings', 'zuntoBlue', 'reactSpendings'),
  optional('addFunds', 'zuntoGreen', 'addFunds'),
  {
    heading: 'physicalCardComingSoon',
    image: {drawing: 'physicalCardComingSoon'},
    fallbackColor: 'zuntoYellow',
    pages: ['smartCardLoad', 'buyItemsInStore', 'buyItemsOnline'],
  },
  {heading: 'whatIsPlay', image: {picture: 'whatIsPlay'}, fallbackColor: 'zuntoHotPink', pages: PLAY_PAGES},
  {
    heading: 'whatIsPayDay',
    image: {picture: 'whatIsPayDay'},
    fallbackColor: 'zuntoBlue',
    pages: ['whatIsPayDay'],
  },
  optional('howDoIGetPaidForATask', 'zuntoGreen', 'howDoIgetPaidForATask'),
] as const satisfies readonly Tutorial<string>[]

/**
 * Some headings occur in the parents' list as well but open other pages: `whatIsPayDay` leads to
 * `wallet` here and to the page `whatIsPayDay` there. A heading therefore identifies a tutorial
 * only together with its list.
 */
export const CHILD_TUTORIALS = [
  {
    heading: 'howdoIUseMySmartCard',
    image: {drawing: 'physicalCardComingSoon'},
    fallbackColor: 'zuntoYellow',
    pages: ['addMoney', 'retail', 'onlineShopping'],
  },
  {
    heading: 'whatIsPlay',
    image: {picture: 'whatIsPlay'},
    fallbackColor: 'zuntoHotPink',
    pages: ['whatIsPlay', 'whatWillYouLearn', 'whyTriviaLocked'],
  },
  {heading: 'whatIsPayDay', image: {picture: 'whatIsPayDay'}, fallbackColor: 'zuntoBlue', pages: ['wallet']},
  optional('zuntoCard', 'zuntoGreen', 'zuntoSmartCard'),
  optional('trackSpending', 'zuntoYellow', 'trackYourSpending'),
  optional('tasksAndPayday', 'zuntoBlue', 'payDay'),
  optional('howDoIGetPaidForATask', 'zuntoGreen', 'checklist'),
  optional('notifications', 'zuntoYellow', 'stayInTheLoop'),
] as const satisfies readonly Tutorial<string>[]
