/*
 * Lists what parents and children do in the application as data that drive can play. Each journey
 * joins a starting world, steps whose expected texts follow from that world, and the requests that
 * have to be made on the way. A step with act does something, one without only looks; where a
 * helper's step finds or does the wrong thing, it is spread and its find or act replaced. Except
 * where steps is a function, the steps are built once on load and shared between runs, so they
 * mustn't keep anything from a run.
 */
import type {Page} from '@playwright/test'
import {topics} from '../../sandbox/content/topics'
import {fitSensor} from '../support/authenticator'
import type {Recipe, SandboxWorld} from '../support/SandboxWorld'
import {
  atBank,
  choose,
  doAll,
  flip,
  openTab,
  pickDay,
  press,
  pressIn,
  pressText,
  readToTheEnd,
  see,
  seeFlipped,
  seeHeading,
  type,
  typeCode,
  type Step,
} from './steps'

/**
 * drive waits until a step's target is within reach, acts on it and moves on. A last step without
 * act is looked at again once the requests have settled, and if it has gone by then, drive tries
 * again; a last step with act ends the journey as soon as it is done. So the end has to be
 * something that can't be reached before success. otherEnd counts only in a disturbed run, after
 * the wait for a step has failed.
 */
export interface Journey {
  name: string
  /**
   * Names, balances and flags have to agree with the texts and screens that the steps wait for.
   */
  recipe: Recipe
  /** Signed in before it begins; without anybody it begins at the sign-in screen. */
  who?: string
  /** What goes before and isn't disturbed. */
  prepare?: (page: Page, world: SandboxWorld) => Promise<unknown>
  /** The last one sees that it's done. */
  steps: Step[] | ((world: SandboxWorld) => Promise<Step[]>)
  /** Where it may end instead, when the answer that it waited for was lost. */
  otherEnd?: Step
  /** What must have been done exactly once when the last step is reached. */
  deeds?: string[]
  /** A refusal leads out of it, and it has to be begun anew. */
  endsWhenRefused?: boolean
  /** A refusal shows only in that nothing has changed. */
  isRefusedSilently?: boolean
  /** Done twice it's the same as done once. */
  mayRepeat?: boolean
  /** What it does is done in place, or on the first page: Back leads away at once. */
  mayBeLeft?: boolean
}

/**
 * Not the same as {name: 'family'}, which some journeys ask for instead. Spreading it is shallow:
 * a recipe with children of its own replaces the whole list, and Noah then has his 60.00 only if
 * it is given again.
 */
const family: Recipe = {
  // A Thursday.
  now: '2026-03-05T15:00:00.000Z',
  hasHistory: false,
  parent: {balance: '150.00', nickName: 'Mom'},
  children: [{firstName: 'Noah', balance: '60.00'}],
}

/**
 * Leo takes Noah's place here, as children is replaced and not added to. He turns eleven on the
 * very day that family sets as now, and 'join as a child' picks the same date of birth, so change
 * both together.
 */
const invited: Recipe = {
  ...family,
  children: [
    {firstName: 'Leo', registrationStatus: 'invited', dateOfBirth: '2015-03-05', inviteCode: 'LE07'},
  ],
}

/**
 * Differs from the password that the sign-in steps type, so that changing it really changes
 * something.
 */
const PASSWORD = 'Maple2027!'
/**
 * Gives two steps to be spread into a journey. They are new objects at each call, which matters
 * because drive remembers typed text by step object. The second label is a parameter since the
 * newer sign-up writes it with a capital "Your".
 */
const passwords = (again = 'Re-enter your Password') => [
  type('Create Password', PASSWORD),
  type(again, PASSWORD),
]

/** Nobody can tell whose account it is before they have signed in. */
const hasAccount = see('You have an account already')

/**
 * The first trivia of the first topic has to be the one that a child is offered first: 'play a
 * trivia' and 'see what a child plays' both count on it. Without any topic this module fails to
 * load.
 */
const [trivia] = topics[0].trivias
/**
 * The content marks the right answer with a tick and a space, which slice(2) takes off: '✓ Save'
 * becomes 'Save'. A question without a mark gives an empty string and isn't dropped, so the list
 * stays as long as the questions and its last index still belongs to the last one.
 */
const rightAnswers = trivia.questions.map(
  ({answers}) => answers.find((answer) => answer.startsWith('✓ '))?.slice(2) ?? '',
)

/**
 * Where a balance closes a journey it is worked out from family: Noah's 60.00 plus 10 is $70.00,
 * less 5 is $55.00, and Claire's 150.00 less 20 is $130.00. It is looked for after going back, so
 * the thanks on the screen before isn't the only proof. Changing an amount means changing the
 * message and the balance with it. Asking somebody new has two deeds, since saving the recipient
 * and sending the request are separate requests that could each be repeated by mistake.
 */
const money: Journey[] = [
  {
    name: 'send money to a child',
    recipe: family,
    who: 'Claire',
    steps: [
      pressIn('Noah', 'Send money'),
      press('$10', 'radio'),
      press('Next'),
      press('Confirm'),
      see("You've sent $10.00 to Noah."),
      press('Back to Home'),
      see('$70.00'),
    ],
    deeds: ['POST /cards/transfer-balance'],
  },
  {
    name: 'send money back to a parent',
    recipe: {...family, flags: {SEND_MONEY_TO_PARENT_FEATURE: true}},
    who: 'Noah',
    steps: [
      press('Settings'),
      press('Send Money to Parent'),
      type('I Want to Send', '5'),
      press('Continue'),
      press('Send Money To Parent'),
      see("You've sent $5.00 to Mom."),
      press('Back to Home'),
      see('$55.00'),
    ],
    deeds: ['POST /cards/transfer-balance'],
    endsWhenRefused: true,
  },
  {
    name: 'withdraw money',
    recipe: family,
    who: 'Claire',
    steps: [
      press('Settings'),
      press('Withdraw Funds'),
      {...press('Close'), find: (page) => page.getByRole('dialog').getByRole('button', {name: 'Close'})},
      type(/^Withdrawal Amount/, '20'),
      press('Continue'),
      press('Confirm Withdrawal'),
      see("You've sent $20.00 to claire@zunto.example."),
      press('Back to Wallet'),
      see('$130.00'),
    ],
    deeds: ['POST /interac/withdrawals'],
  },
  {
    name: 'add funds from the bank',
    recipe: {...family, flags: {INTERAC_FEATURE: false}},
    who: 'Claire',
    steps: [
      press('Add funds to Wallet'),
      press('Next'),
      ...atBank('Username'),
      press('Chequing ****4821', 'radio'),
      press('Next'),
      press('Custom', 'radio'),
      type('Amount', '50'),
      press('Next'),
      press('Add Funds to Wallet'),
      see('Awesome'),
    ],
    deeds: ['POST /cards/fund'],
    endsWhenRefused: true,
  },
  {
    name: 'ask somebody new for money',
    recipe: family,
    who: 'Claire',
    steps: [
      press('Add funds to Wallet'),
      {...press('Continue'), find: (page) => page.getByRole('button', {name: 'Continue'}).first()},
      choose(/^Request from/, 'Add new recipient'),
      type('Name', 'Grandpa Joe'),
      type('Email', 'joe@zunto.example'),
      press('Save'),
      press('Custom', 'radio'),
      type('Amount', '75.50'),
      press('Send Request'),
      press('Request Now'),
      see('Your money request for $75.50 has been sent to joe@zunto.example.'),
    ],
    deeds: ['POST /interac/recipients', 'POST /interac/requests'],
  },
  {
    name: 'repeat a saved request and take it back',
    recipe: {name: 'family'},
    who: 'Claire',
    steps: [
      press('Add funds to Wallet'),
      press('Request Again'),
      press('Request Now'),
      press('Cancel Request'),
      press('Yes'),
      see(/has been cancelled/),
    ],
    deeds: ['POST /interac/requests', 'DELETE /interac/requests/:id'],
  },
]

/**
 * Steps to be spread at the start of a journey that begins on a parent's Home, with a child called
 * Noah. The last one is found by the role menuitem, because the controls are entries of a menu;
 * the same name serves for the step and for the search.
 */
const openCardControl = (name: string): Step[] => [
  pressIn('Noah', 'Manage Card'),
  press('More card controls'),
  {...press(name), find: (page) => page.getByRole('menuitem', {name})},
]

/**
 * The code typed in 'activate a physical card' is the pinCode of its recipe, and the card has to
 * be ORDERED there; change the two codes together. 'lock a card' looks twice, before and after
 * Close, so that the lock is also seen once the message has gone. In deeds, :id stands in the
 * place of an id that differs from world to world.
 */
const cards: Journey[] = [
  {
    name: 'lock a card',
    recipe: {...family, flags: {PHYSICAL_CARD_FEATURE: false}},
    who: 'Claire',
    steps: [
      pressIn('Noah', 'Lock card'),
      press('Yes'),
      see("Noah's Smart Card is Locked"),
      press('Close'),
      see("Noah's card is locked"),
    ],
    deeds: ['PATCH /cards/status'],
  },
  {
    name: 'order a physical card',
    recipe: family,
    who: 'Claire',
    steps: [
      pressIn('Noah', 'Manage Card'),
      press('Order Physical Card'),
      press('Confirm & Order'),
      seeHeading('Order Successful'),
    ],
    deeds: ['POST /cards/physical-card'],
  },
  {
    name: 'activate a physical card',
    recipe: {
      ...family,
      children: [{firstName: 'Noah', physicalCard: {physicalCardStatus: 'ORDERED', pinCode: '4711'}}],
    },
    who: 'Claire',
    steps: [
      pressIn('Noah', 'Manage Card'),
      press('Activate Card'),
      typeCode('4711'),
      press('Activate'),
      seeHeading('Activation Successful'),
    ],
    deeds: ['POST /cards/:id/activate'],
  },
  {
    name: 'replace a lost physical card',
    recipe: {name: 'family'},
    who: 'Claire',
    steps: [
      ...openCardControl('Request a New Card'),
      press('Physical Card'),
      press('No, their physical card has been lost or stolen'),
      press('Lock and Continue'),
      pickDay('Select date', '2026-01-31'),
      press('Next'),
      press('Confirm and Order New Card'),
      seeHeading('Order Successful'),
    ],
    deeds: ['PATCH /cards/physical-card/:id/missingDate'],
  },
  {
    name: 'replace a digital card',
    recipe: {name: 'family'},
    who: 'Claire',
    steps: [
      ...openCardControl('Request a New Card'),
      press('Digital Card'),
      press('Lock and Continue'),
      see('Your new digital card was successfully issued'),
    ],
    deeds: ['POST /cards/digital-replacement'],
  },
  {
    name: 'report payments that nobody made',
    recipe: {name: 'family'},
    who: 'Claire',
    steps: [
      ...openCardControl('Report Unauthorized Transaction(s)'),
      press('Lock and Continue'),
      seeHeading('Contact Support'),
    ],
    deeds: ['POST /cards/physical-card/report-unauthorized'],
  },
]

/**
 * Journeys without who type their own way in, or come to the sign-in screen by prepare.
 * ONBOARDING_PHASE_1 is set for both sign-ups because it decides which screens come. Both may end
 * at hasAccount: if the account was made but the answer got lost, a second try is told that the
 * account exists, and the usual end can't be reached. 'sign in' looks for both balances of family,
 * so Home must have loaded the parent and the child.
 */
const identity: Journey[] = [
  {
    name: 'sign in',
    recipe: family,
    steps: [
      type(/Email/, 'claire@zunto.example'),
      type('Password', 'Zunto2026!'),
      press('Log In'),
      see('$150.00'),
      see('$60.00'),
    ],
    deeds: ['POST /users/login'],
    mayRepeat: true,
    mayBeLeft: true,
  },
  {
    name: 'sign up',
    recipe: {...family, flags: {ONBOARDING_PHASE_1: false, SUBSCRIPTIONS_FEATURE: true}},
    steps: [
      press('Parent Sign Up'),
      press('Continue'),
      type('First Name', 'Anne'),
      type('Last Name', 'Roy'),
      press('Next'),
      type('Nickname (optional)', 'Mum'),
      press('Next'),
      type('Email', 'anne@zunto.example'),
      type('Confirm your Email', 'anne@zunto.example'),
      press('Next'),
      ...passwords(),
      press('Next'),
      press('Skip'),
      press('I Agree, Sign Me Up'),
      press('Back to Login'),
      press('Log In'),
    ],
    otherEnd: hasAccount,
    deeds: ['POST /users/parent'],
  },
  {
    name: 'sign up, the newer way',
    recipe: {...family, flags: {ONBOARDING_PHASE_1: true}},
    // A function because one step needs the world of this run; nothing has to be awaited to build
    // the list, so it is only wrapped in a promise.
    steps: (world) =>
      Promise.resolve([
        press('Sign Up'),
        {...press(/parent/i), find: (page) => page.getByRole('button', {name: /parent/i}).first()},
        press(/^(Skip|Get Started)$/),
        press('Next'),
        type('First Name', 'Anne'),
        type('Last Name', 'Roy'),
        press('Next'),
        type('Email', 'anne@zunto.example'),
        ...passwords('Re-enter Your Password'),
        press('Next'),
        press('Allow'),
        press('I Agree, Sign Me Up'),
        {
          ...type('input passcode', ''),
          text: undefined,
          // The spread keeps the name and the way to find the field. With text undefined, drive
          // treats this as a press: it keeps the distance from the press before, and doesn't
          // remember the digits, so it won't report them as lost text later on.
          act: async (target) => {
            // The fourth digit sends it off, and does so again only when it is typed again.
            await target.fill('')
            // The passcode is asked for here and not when the list is built, so a repeated step
            // types the one that the world gives by then.
            await target.fill(await world.passcode())
          },
        },
        press('Skip'),
        see('anne@zunto.example'),
        press('Back to Login'),
      ]),
    otherEnd: hasAccount,
    deeds: ['POST /users/parent'],
  },
  {
    name: 'prove an identity with the bank',
    recipe: {name: 'new-parent'},
    who: 'Claire',
    steps: [
      press('Continue'),
      press('Continue with VQL'),
      ...atBank(/name|card/i),
      see('May 17, 1984'),
      press('Continue'),
      press('Confirm'),
      press('Next'),
      choose(/^Are you a resident of Canada/, 'Yes'),
      choose(/^Select the Province/, 'Quebec'),
      choose(/^Are you a resident of any foreign country/, 'No'),
      press('Next'),
      readToTheEnd,
      press('Accept & Continue'),
      see("You're All Set!"),
      press('Get Started'),
      openTab('Wallet'),
    ],
    deeds: ['POST /users/parent-onboarding/vql'],
  },
  {
    name: 'change a password',
    recipe: {...family, flags: {BIOMETRIC_FEATURE: false}},
    who: 'Noah',
    steps: [
      press('Settings'),
      press('Change Password'),
      type('Current Password', 'Zunto2026!'),
      press('Next'),
      ...passwords(),
      press('Create New Password'),
      see("You've reset your password."),
    ],
    deeds: ['POST /users/change-password'],
  },
  {
    name: 'ask for a new password',
    recipe: family,
    steps: [
      pressText('Forgot Password'),
      type('Email', 'claire@zunto.example'),
      press('Send Link'),
      see('We sent you an email with a link to reset your password.'),
      press('Back to Login'),
      press('Log In'),
    ],
    deeds: ['POST /users/forgot-password/email'],
    mayRepeat: true,
  },
  {
    name: 'sign in with a touch',
    recipe: {...family, flags: {BIOMETRIC_FEATURE: true, ONBOARDING_PHASE_1: false}},
    // An enrolment that fails says nothing, and people go on signing in with their password.
    prepare: async (page) => {
      await fitSensor(page)
      // The application looks for a sensor as it starts.
      await page.reload()
      // Begun before the presses, since an answer that came before anybody waited would be missed.
      const enrolment = page.waitForResponse(/biometric-key/)
      const enrol = [
        type(/Email/, 'claire@zunto.example'),
        type('Password', 'Zunto2026!'),
        press('Log In'),
        press('Enable'),
      ]
      await doAll(page, enrol)
      // Logging out before this answer could leave the device without a key, and the journey would
      // fail for a reason that isn't its own.
      await enrolment
      // Back to the sign-in screen, where the only undisturbed part ends and the steps begin.
      await doAll(page, [press('Settings'), press('Log Out'), press('Yes')])
    },
    steps: [press('Log in using Biometric'), see('$150.00')],
    deeds: ['POST /users/biometric-login'],
    mayRepeat: true,
    mayBeLeft: true,
  },
  {
    name: 'sign out',
    recipe: family,
    who: 'Claire',
    steps: [press('Settings'), press('Log Out'), press('Yes'), pressText('Forgot Password')],
  },
]

/**
 * Texts depend on the recipes here too: "by Mom" comes from the parent's nickName, and the recipes
 * with tasks or an allowance supply what is then deleted or ticked off. 'play a trivia' is built
 * from the content: a heading and "Next" for each lesson, then three presses for each question.
 * With three questions, the indexes 0 and 1 press "Next Question" and index 2 presses "Finish".
 */
const household: Journey[] = [
  {
    name: 'invite a child',
    recipe: family,
    who: 'Claire',
    steps: [
      press('Invite a child'),
      type('First Name', 'Anne'),
      type('Last Name', 'Wang'),
      press('Next'),
      press('Next'),
      pickDay("Enter your child's date of birth", '2015-03-05'),
      press('Next'),
      type('Email', 'anne@zunto.example'),
      type('Confirm Email', 'anne@zunto.example'),
      press('Next'),
      seeHeading(/Give Anne the physical/),
      press('Next'),
      press('Send Invitation'),
      see('Anne has been invited to join Zunto!'),
      press('Back to Home'),
      see(/anne@zunto.example/),
    ],
    deeds: ['POST /users/child'],
  },
  {
    name: 'send an invitation again',
    recipe: invited,
    who: 'Claire',
    steps: [pressIn('Leo', 'Resend'), press('Yes'), see('has been resent')],
    deeds: ['PATCH /users/:id/resend-child-invite'],
    mayRepeat: true,
  },
  {
    name: 'correct an invitation',
    recipe: invited,
    who: 'Claire',
    steps: [pressIn('Leo', 'Edit'), type('Nickname (optional)', 'Lion'), press('Save'), see(/^Lion/)],
    deeds: ['PATCH /users/:id/edit-child-invite'],
    mayRepeat: true,
  },
  {
    name: 'join as a child',
    recipe: invited,
    // The link contains Leo's memberId, which is known only once his world has been made.
    steps: async (world) => {
      const {memberId} = await world.account('Leo')
      return [
        {
          ...press('Log In'),
          name: 'open the mailed link',
          // The button is never pressed: finding it only makes drive wait for the sign-in screen,
          // and the link is opened from there, again if a retry leads back to it. The name of its
          // own keeps this step apart from the closing press of "Log In", as drive compares names
          // when it decides whether a failed step may be passed over.
          act: (_button, page) => page.goto(`/childacceptinvite/${memberId}`),
        },
        pickDay('Month, Day, Year', '2015-03-05'),
        press('Next'),
        ...passwords(),
        press('Next'),
        press('I Agree, Next'),
        readToTheEnd,
        press('I Agree, Next'),
        seeHeading("You're all set!"),
        press('Get Started'),
        press('Log In'),
      ]
    },
    deeds: ['POST /users/:id/accept-child-invite'],
  },
  {
    name: 'set an allowance',
    recipe: {...family, children: [{firstName: 'Noah', tasks: [{name: 'Wash the car'}]}]},
    who: 'Claire',
    steps: [
      openTab('Earn'),
      press(/Weekly Allowance/),
      press('Next'),
      press('$20', 'radio'),
      press('Next'),
      press('Save'),
      see('We’ll let Noah know their weekly allowance has been added.'),
      press(/^Back to/),
      see(/\$20.00 on Sat/),
    ],
    deeds: ['POST /users/:id/allowance'],
  },
  {
    name: 'delete an allowance',
    recipe: {
      ...family,
      children: [{firstName: 'Noah', allowance: '10.00', tasks: [{name: 'Wash the car'}]}],
    },
    who: 'Claire',
    steps: [
      openTab('Earn'),
      press(/Weekly Allowance/),
      press('Delete Allowance'),
      press('Yes'),
      seeHeading('Allowance Deleted'),
      press('Back to Earn'),
      see('No Allowance has been set.'),
    ],
    deeds: ['DELETE /users/:id/allowance'],
  },
  {
    name: 'set a task',
    recipe: {...family, children: [{firstName: 'Noah', allowance: '10.00'}]},
    who: 'Claire',
    steps: [
      pressIn('Noah', 'Set a task'),
      press('Pet Care'),
      type('Details', 'One scoop'),
      press('Next'),
      press('Recurring', 'radio'),
      press('Fri', 'checkbox'),
      press('Next'),
      type('Weekly Pay', '12.50'),
      press('Next'),
      press('Create Task'),
      see('Your recurring task has been created.'),
      press('Back to Home'),
      see('1Tasks'),
    ],
    deeds: ['POST /users/:id/task-templates'],
    endsWhenRefused: true,
  },
  {
    name: 'delete a task',
    recipe: {...family, children: [{firstName: 'Noah', tasks: [{name: 'Wash the car'}]}]},
    who: 'Claire',
    steps: [
      openTab('Earn'),
      press(/Wash the car/),
      press('Delete Task'),
      press('Yes'),
      seeHeading('Task Deleted'),
      press('Back to Earn'),
      press('Add a Task'),
    ],
    deeds: ['DELETE /users/:id/task-templates/:id'],
  },
  {
    name: 'tick off a task',
    recipe: {...family, children: [{firstName: 'Noah', tasks: [{name: 'Wash the car'}]}]},
    who: 'Noah',
    steps: [openTab('Earn'), flip('Wash the car is done'), seeFlipped('Wash the car is done')],
    deeds: ['PUT /task-instances/:id'],
    mayRepeat: true,
    mayBeLeft: true,
  },
  {
    name: 'react to a purchase',
    recipe: family,
    who: 'Claire',
    // family asks for no history, so the purchase to react to is made here, before anything is
    // disturbed.
    prepare: (_page, world) => world.raise('purchase', {who: 'Noah', amount: '10.50', shop: 'Book shop'}),
    steps: [openTab('Spend'), press(/^React to/), press('React with 😎'), see(/by Mom/)],
    deeds: ['PUT /transactions/:id/reactions'],
    isRefusedSilently: true,
    mayRepeat: true,
    mayBeLeft: true,
  },
  {
    name: 'change a nickname',
    recipe: family,
    who: 'Claire',
    steps: [
      press('Settings'),
      press('Profile'),
      press(/Nickname/),
      type('Nickname (optional)', 'Captain'),
      press('Save'),
      see('Captain'),
    ],
    deeds: ['PATCH /users/profile'],
    endsWhenRefused: true,
    mayRepeat: true,
  },
  {
    name: 'change an address',
    recipe: family,
    who: 'Claire',
    steps: [
      press('Settings'),
      press('Profile'),
      press(/Mailing Address/),
      type('Street Name', '12 Main Street'),
      type('Postal Code', 'Y1A 0B1'),
      press('Save'),
      see('12 Main Street'),
    ],
    deeds: ['POST /users/address'],
    endsWhenRefused: true,
    mayRepeat: true,
  },
  {
    name: 'play a trivia',
    recipe: family,
    who: 'Noah',
    steps: [
      openTab('Play'),
      press('Get Started'),
      ...trivia.lessons.flatMap(({title}) => [seeHeading(title), press('Next')]),
      press("Let's Go!"),
      ...rightAnswers.flatMap((answer, question) => [
        press(answer),
        {...press('the sheet'), find: (page: Page) => page.getByRole('button', {expanded: false})},
        press(question < rightAnswers.length - 1 ? 'Next Question' : 'Finish'),
      ]),
      see(trivia.summary),
    ],
    deeds: ['POST /play'],
  },
  {
    name: 'see what a child plays',
    recipe: family,
    who: 'Claire',
    steps: [openTab('Play'), see(`Next up for Noah is ${trivia.title}.`)],
  },
]

/**
 * The four lists are private to this module, so a journey is available elsewhere only through this
 * one.
 */
export const journeys = [...money, ...cards, ...identity, ...household]
