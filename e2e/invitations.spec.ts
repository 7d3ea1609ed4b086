/*
 * Follows invitations from the parent's form to the child's first login, by mailed link and by
 * code. Small helpers carry out one stage each, and the first test strings them together on three
 * phones: the parent invites two children, then both join at the same time. The other tests take
 * single stages and disturb them with refused requests, lost answers, double presses, the back
 * button and a child who joins meanwhile. They compare the requests that `world` recorded with
 * what the screen says, so that nothing is sent twice.
 */
import type {Page} from '@playwright/test'
import {pickDay} from './support/dates'
import {rememberOnDevice} from './support/deviceFlags'
import {button, field, heading} from './support/find'
import type {SandboxWorld} from './support/SandboxWorld'
import {readTerms} from './support/terms'
import {expect, passFirstLaunch, test} from './support/test'

/**
 * Used both for typing a password and for the event in which a child accepts behind the parent's
 * back.
 */
const PASSWORD = 'Maple2027!'

const card = (page: Page, child: string) => page.getByRole('group', {name: child})
/**
 * The address follows from the first name alone. A child called 'Claire' therefore gets the
 * parent's own address, which one test uses to run into one that is taken.
 */
const addressOf = (firstName: string) => `${firstName.toLowerCase()}@zunto.example`

const openInvitation = async (page: Page) => {
  await button(page, 'Invite a child').click()
  await expect(field(page, 'First Name')).toBeVisible()
}

/**
 * Fills in the form up to the e-mail step and submits it with Enter, without waiting for what
 * follows: the next step and a refused address are both possible.
 */
const describeChild = async (page: Page, firstName: string, day: string) => {
  await field(page, 'First Name').fill(firstName)
  await field(page, 'Last Name').fill('Wang')
  await button(page, 'Next').click()
  await expect(heading(page, 'Invite a Child')).toBeFocused()
  // Entering the nickname field and leaving it empty must not block the next step.
  await field(page, 'Nickname (optional)').click()
  await button(page, 'Next').click()
  // A child born in 1999 is too old, so the message appears and Next is disabled until another day
  // is picked.
  await pickDay(page, "Enter your child's date of birth", '1999-03-05')
  await expect(page.getByText('only available to kids between 6 and 18 years old')).toBeVisible()
  await expect(button(page, 'Next')).toBeDisabled()
  // Once a day is chosen, the field goes by that date instead of its question.
  await pickDay(page, 'March 5, 1999', day)
  await button(page, 'Next').click()
  await field(page, 'Email').fill(addressOf(firstName))
  await field(page, 'Confirm Email').fill(addressOf(firstName))
  await field(page, 'Confirm Email').press('Enter')
}

/**
 * Two sets of terms follow the password. The first can be agreed to right away, the second is read
 * with readTerms before its button is pressed.
 */
const acceptTerms = async (page: Page) => {
  await field(page, 'Create Password').fill(PASSWORD)
  await field(page, 'Re-enter your Password').fill(PASSWORD)
  await button(page, 'Next').click()
  await expect(heading(page, 'Terms of Use')).toBeFocused()
  await expect(page.frameLocator('iframe').getByText('Who may use Zunto')).toBeVisible()
  await button(page, 'I Agree, Next').click()
  await expect(heading(page, 'Zunto Smart Card Terms & Conditions')).toBeFocused()
  await readTerms(page, button(page, 'I Agree, Next'))
  await button(page, 'I Agree, Next').click()
}

const getStarted = async (page: Page) => {
  await expect(heading(page, "You're all set!")).toBeVisible()
  await button(page, 'Get Started').click()
  // Just the password is typed, so the login has to know the child's address already.
  await page.getByLabel('Password', {exact: true}).fill(PASSWORD)
  await button(page, 'Log In').click()
  await expect(page.getByText('$0.00').first()).toBeVisible()
}

const typeCode = async (page: Page, code: string) => {
  await page.goto('/signin')
  await button(page, 'Sign Up').click()
  await page.getByRole('button', {name: /child/i}).click()
  await button(page, 'Yes').click()
  await button(page, 'Use Invite Code').click()
  await page.getByLabel('Character 1 of 4').click()
  // The whole code is typed after clicking the first box alone, so each box has to hand the focus
  // on to the next.
  await page.keyboard.type(code)
  await button(page, 'Confirm').click()
}

/** As somebody does who has no mouse: nobody tabs further than this. */
const pressByKeyboard = async (page: Page, name: string) => {
  const isReached = () => button(page, name).evaluate((element) => element === document.activeElement)
  // Stops as soon as the button has the focus, after six steps at most. If it is further away or
  // can't be reached, the check below fails instead of the loop running on.
  for (let steps = 0; steps < 6 && !(await isReached()); steps += 1) await page.keyboard.press('Tab')
  await expect(button(page, name)).toBeFocused()
  await page.keyboard.press('Enter')
}

const mailedLink = async (world: SandboxWorld, address: string) => {
  // The last mail to this address counts, as earlier ones may have gone to it or to others.
  const mail = (await world.outbox()).findLast(({to}) => to === address)
  return `/${mail?.link}`
}

test.use({recipe: {hasHistory: false, parent: {balance: '100.00'}, children: []}})

test('a family starts: one child comes by the mailed link, the other by the code', async ({
  page,
  world,
  signIn,
  openPhone,
}) => {
  test.slow()
  const openChildsPhone = async () => {
    const phone = await openPhone()
    await passFirstLaunch(phone)
    await rememberOnDevice(phone)
    return phone
  }

  await signIn(page, 'Claire')
  await openInvitation(page)
  await describeChild(page, 'Anne', '2015-03-05')
  // Declines the physical card, which is why the request below says false. For Ben the box is left
  // alone.
  await page.getByRole('checkbox').click()
  await button(page, 'Next').click()
  await expect(page.getByText('March 5, 2015').last()).toBeInViewport()
  await world.nextAnswer({method: 'GET', path: '/users/:id/task-payouts/active', delay: 12_000})
  // A double click, yet the recorded requests must match a list of exactly one.
  await button(page, 'Send Invitation').dblclick()
  await expect(page.getByText('Anne has been invited to join Zunto!')).toBeVisible()
  expect(await world.requests('/users/child')).toMatchObject([
    {
      status: 200,
      body: {
        firstName: 'Anne',
        lastName: 'Wang',
        nickName: '',
        dateOfBirth: '2015-03-05',
        email: 'anne@zunto.example',
        physicalCardRequested: false,
      },
    },
  ])
  // Counted before going home and compared afterwards: Anne's card has to appear without the
  // family being loaded once more at that point.
  const familyLoads = await world.requests('/users', 'GET')
  await button(page, 'Back to Home').click()
  await expect(card(page, 'Anne')).toContainText('anne@zunto.example')
  expect(await world.requests('/users', 'GET')).toHaveLength(familyLoads.length)

  await openInvitation(page)
  await describeChild(page, 'Ben', '2012-11-20')
  await expect(heading(page, 'Give Ben the physical Zunto Smart Card')).toBeVisible()
  await button(page, 'Next').click()
  await button(page, 'Send Invitation').click()
  await button(page, 'See invite code').click()
  const {inviteCode = ''} = await world.account('Ben')
  // The page needs the right to write to the clipboard, and the test the right to read it back.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await button(page, 'Copy').click()
  await expect(page.getByText('Copied to clipboard')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(inviteCode)

  const joinByLink = async (phone: Page) => {
    await phone.goto(await mailedLink(world, 'anne@zunto.example'))
    await expect(phone.getByText('anne@zunto.example')).toBeVisible()
    await pickDay(phone, 'Month, Day, Year', '2015-03-05')
    await button(phone, 'Next').click()
    await acceptTerms(phone)
    await getStarted(phone)
  }

  const joinByCode = async (phone: Page) => {
    // The code is accepted in lower case as well.
    await typeCode(phone, inviteCode.toLowerCase())
    // With the calendar open, going back must close just the calendar. The next line picks a day
    // on the same page, which would fail if the whole step had been left.
    await phone.getByText('Month, Day, Year').click()
    await expect(phone.getByRole('dialog')).toBeVisible()
    await phone.goBack()
    // One day off is enough to be refused, and the right day afterwards is enough to go on.
    await pickDay(phone, 'Month, Day, Year', '2012-11-21')
    await expect(phone.getByText('Please make sure your date of birth is entered correctly')).toBeVisible()
    await pickDay(phone, 'November 21, 2012', '2012-11-20')
    await button(phone, 'Next').click()
    await acceptTerms(phone)
    await getStarted(phone)
  }

  // Both children sign up at the same time on phones of their own, so neither may depend on the
  // other having finished.
  await Promise.all([openChildsPhone().then(joinByLink), openChildsPhone().then(joinByCode)])

  await signIn(page, 'Claire')
  // The parent can send money once a child has joined, so this holds for both ways in.
  for (const child of ['Anne', 'Ben'])
    await expect(card(page, child).getByRole('button', {name: 'Send money'})).toBeEnabled()
})

test('what isn’t possible is told in time, and nothing that was typed is lost', async ({
  page,
  world,
  signIn,
}) => {
  const invite = {method: 'POST', path: '/users/child'}
  await signIn(page, 'Claire')
  await openInvitation(page)
  await describeChild(page, 'Claire', '2015-03-05')
  await expect(page.getByText('This email is already in use.')).toBeVisible()
  await page.keyboard.press('Escape')
  // Only the address is replaced. The first name typed earlier stays, which is why the later
  // messages still speak of Claire.
  await field(page, 'Email').fill('anne@zunto.example')
  await field(page, 'Confirm Email').fill('anne@zunto.example')
  await button(page, 'Next').click()
  await expect(page.getByRole('checkbox')).toBeVisible()
  await button(page, 'Next').click()

  const body = {type: 'MAX_CHILDREN_REACHED', message: 'Five children are enough.'}
  // The delay makes it possible to see that Back is gone while the invitation is being sent. The
  // text that the parent reads is the one in this answer.
  await world.nextAnswer({...invite, status: 400, body, delay: 500})
  await button(page, 'Send Invitation').click()
  await expect(button(page, 'Back')).toBeHidden()
  await expect(heading(page, 'Maximum Invite Reached')).toBeVisible()
  await expect(page.getByText('Five children are enough.')).toBeVisible()
  await button(page, 'Close').last().click()
  await expect(button(page, 'Back')).toBeVisible()

  await world.nextAnswer({...invite, losesAnswer: true})
  await button(page, 'Send Invitation').click()
  await expect(page.getByText('Claire has been invited to join Zunto!')).toBeVisible()
  // One request was refused and one lost its answer. The app has to find out that the second
  // succeeded, not send a third.
  expect(await world.requests(invite.path)).toHaveLength(2)

  // Looked up by address, because the parent and the invited child share the first name Claire.
  const {memberId} = await world.account('anne@zunto.example')
  await world.nextAnswer({method: 'PATCH', path: `/users/${memberId}/cancel-child-invite`, status: 422})
  await button(page, 'Cancel Invitation').click()
  await button(page, 'Yes').click()
  await expect(heading(page, 'Uh oh!')).toBeVisible()
  // This button only puts the message aside; cancelling has to be chosen and confirmed anew.
  await button(page, 'Try Again').click()
  await button(page, 'Cancel Invitation').click()
  await button(page, 'Yes').click()
  await expect(page.getByText('Your invitation to Claire has been cancelled.')).toBeVisible()
  await button(page, 'Send New Invitation').click()
  await expect(field(page, 'First Name')).toHaveValue('')
})

test.describe('with a child who hasn’t answered yet', () => {
  test.use({
    recipe: {
      hasHistory: false,
      children: [
        {firstName: 'Leo', registrationStatus: 'invited', dateOfBirth: '2015-03-05', inviteCode: 'LE07'},
      ],
    },
  })

  test('the invitation is corrected, then cancelled', async ({page, world, signIn}) => {
    const {memberId} = await world.account('Leo')
    const edit = {method: 'PATCH', path: `/users/${memberId}/edit-child-invite`}
    const cancel = {method: 'PATCH', path: `/users/${memberId}/cancel-child-invite`}
    const save = button(page, 'Save')
    await signIn(page, 'Claire')
    await card(page, 'Leo').getByRole('button', {name: 'Edit'}).click()
    await expect(save).toBeDisabled()
    // The added space counts as a change while typing. Leaving the field drops it, so the name
    // equals the saved one again and there is nothing to save.
    await field(page, 'First Name').fill('Leo ')
    await expect(save).toBeEnabled()
    await field(page, 'Nickname (optional)').click()
    await expect(save).toBeDisabled()

    await field(page, 'Nickname (optional)').fill('Lion')
    await world.nextAnswer({...edit, status: 422})
    await save.click()
    await button(page, 'Try Again').click()
    await save.click()
    await expect(card(page, 'Lion')).toBeVisible()
    // The refused and the repeated edit are both recorded, and the nickname survives the failure.
    // The name has no trailing space.
    expect((await world.requests(edit.path)).map(({body}) => body)).toMatchObject([
      {nickName: 'Lion'},
      {firstName: 'Leo', nickName: 'Lion', dateOfBirth: '2015-03-05'},
    ])

    await card(page, 'Lion').getByRole('button', {name: 'Edit'}).click()
    await world.nextAnswer({...cancel, status: 422})
    await button(page, 'Cancel Invite').click()
    await button(page, 'Yes').click()
    await button(page, 'Try Again').click()
    await button(page, 'Cancel Invite').click()
    await button(page, 'Yes').click()
    await expect(page.getByText('Your invitation to Lion has been cancelled.')).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(button(page, 'Invite a child')).toBeVisible()
    await expect(card(page, 'Lion')).toBeHidden()

    // The link from the mail still exists after the cancellation and has to explain itself.
    await page.goto(`/childacceptinvite/${memberId}`)
    await expect(heading(page, 'Invitation Cancelled')).toBeVisible()
    await button(page, 'Close').last().click()
    await expect(button(page, 'Log In')).toBeVisible()
  })

  test('a child who joined meanwhile can’t be uninvited', async ({page, world, signIn}) => {
    await signIn(page, 'Claire')
    await card(page, 'Leo').getByRole('button', {name: 'Edit'}).click()
    // Raised while the parent's form is already open, so the page still believes that the
    // invitation is pending when it is cancelled.
    await world.raise('child-accepts', {who: 'Leo', password: PASSWORD})
    await button(page, 'Cancel Invite').click()
    await button(page, 'Yes').click()
    await expect(heading(page, 'Invitation Already Accepted')).toBeVisible()
    await button(page, 'Close').last().click()
    await button(page, 'Close').click()
    await expect(card(page, 'Leo')).toBeVisible()
    // The card has to change with the news, from a pending invitation to an ordinary child.
    await expect(card(page, 'Leo')).not.toContainText('Invitation to')
  })

  test('a code reaches nothing but its own check', async ({page, world}) => {
    await passFirstLaunch(page)
    // Put into a path unescaped, these four characters would climb to another address and start a
    // query. The recorded path must still be the one that checks codes.
    await typeCode(page, '../?')
    await expect(page.getByText('Please enter the correct invite code.')).toBeVisible()
    const [last] = (await world.requests()).slice(-1)
    expect(last.path).toMatch(/^\/users\/.*\/validate-child-invite-code$/)
  })

  test('a keyboard alone leads to the invitation, past a refused code and back', async ({page, world}) => {
    const confirm = button(page, 'Confirm')
    const typeByKeyboard = async (code: string) => {
      // Typing starts in the first box, so this also proves that the earlier steps, forwards or
      // backwards, led exactly there.
      await expect(page.getByLabel('Character 1 of 4')).toBeFocused()
      await page.keyboard.type(code)
      await pressByKeyboard(page, 'Confirm')
    }
    await passFirstLaunch(page)
    await page.goto('/signin')
    await expect(button(page, 'Sign Up')).toBeVisible()
    // The one place where the test sets the focus itself. From here on, each new page has to focus
    // its heading, so that the next Tab starts at the top.
    await button(page, 'Sign Up').focus()
    await page.keyboard.press('Enter')
    await expect(heading(page, 'Welcome')).toBeFocused()
    await pressByKeyboard(page, "I'm a Child")
    await expect(heading(page, 'Sign Up')).toBeFocused()
    await pressByKeyboard(page, 'Yes')
    await expect(heading(page, 'Welcome')).toBeFocused()
    await pressByKeyboard(page, 'Use Invite Code')
    await expect(heading(page, 'Invitation Code')).toBeFocused()
    // Two steps lead from the heading to the first box of the code.
    await page.keyboard.press('Tab')
    await page.keyboard.press('Tab')
    await typeByKeyboard('ZZZZ')
    await expect(confirm).toBeDisabled()
    // A second Enter while the first check is still running. The count below allows a single
    // request for this code.
    await page.keyboard.press('Enter')
    await expect(page.getByText('Please enter the correct invite code.')).toBeVisible()
    await expect(confirm).toBeEnabled()
    // The button was disabled in between and could have lost the focus, which would send a
    // keyboard user back to the top of the page.
    await expect(confirm).toBeFocused()
    expect(await world.requests('/users/ZZZZ/validate-child-invite-code')).toHaveLength(1)

    // Back from Confirm across the four boxes, one step each, to the first.
    for (let character = 0; character < 4; character += 1) await page.keyboard.press('Shift+Tab')
    await typeByKeyboard('LE07')
    await expect(page.getByText('leo@zunto.example')).toBeVisible()
    await expect(confirm).toBeHidden()
    await page.goBack()
    // Returning from the invitation puts the focus where it was when the page was left.
    await expect(confirm).toBeFocused()
  })

  test('a sign-up is left only on purpose, and made once', async ({page, world}) => {
    const {memberId} = await world.account('Leo')
    const accept = {method: 'POST', path: `/users/${memberId}/accept-child-invite`}
    // Stands in for the second terms and contains a link, to see where it opens.
    const body = '<div class="wrapper">Be good. <a href="https://bank.example/">More</a></div>'
    await passFirstLaunch(page)
    await page.goto(`/childacceptinvite/${memberId}`)
    await pickDay(page, 'Month, Day, Year', '2015-03-05')
    await button(page, 'Next').click()
    // The whole field has to be in view, not just a part of it.
    await expect(field(page, 'Create Password')).toBeInViewport({ratio: 1})
    await field(page, 'Create Password').fill(PASSWORD)
    // Going back with a password typed asks first, and answering 'No' must leave the password in
    // place.
    await page.goBack()
    await expect(heading(page, 'Leave')).toBeVisible()
    await button(page, 'No').click()
    await expect(field(page, 'Create Password')).toHaveValue(PASSWORD)
    await field(page, 'Re-enter your Password').fill(PASSWORD)
    await button(page, 'Next').click()

    // Prepared before the first terms are agreed to, because that press leads to the terms
    // answered here.
    await world.nextAnswer({method: 'GET', path: '/terms/vql/html', status: 200, body})
    await expect(page.frameLocator('iframe').getByText('Who may use Zunto')).toBeVisible()
    await button(page, 'I Agree, Next').click()
    const terms = page.frameLocator('iframe').last()
    // Waiting begins before the click, since the new window could open before a later wait was in
    // place.
    const popup = page.waitForEvent('popup')
    await terms.getByRole('link', {name: 'More'}).click()
    await (await popup).close()

    await world.nextAnswer({...accept, status: 422})
    await button(page, 'I Agree, Next').click()
    await expect(page.getByText('We were unable to create your account.')).toBeVisible()
    await button(page, 'Close').last().click()
    // The answer is lost and the button pressed twice at once. Together with the refusal above,
    // two requests are allowed, so neither the lost answer nor the second press may cause another.
    await world.nextAnswer({...accept, losesAnswer: true})
    await button(page, 'I Agree, Next').dblclick()
    await expect(heading(page, "You're all set!")).toBeVisible()
    expect(await world.requests(accept.path)).toHaveLength(2)
    await button(page, 'Get Started').click()
    await expect(page.getByLabel('Email')).toHaveValue('leo@zunto.example')
  })
})
