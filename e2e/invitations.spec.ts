import type {Page} from '@playwright/test'
import {pickDay} from './support/dates'
import {rememberOnDevice} from './support/deviceFlags'
import type {SandboxWorld} from './support/SandboxWorld'
import {expect, passFirstLaunch, test} from './support/test'

const PASSWORD = 'Maple2027!'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true})
const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true})
const card = (page: Page, child: string) => page.getByRole('group', {name: child})
const addressOf = (firstName: string) => `${firstName.toLowerCase()}@zunto.example`

const openInvitation = async (page: Page) => {
  await button(page, 'Invite a child').click()
  await expect(field(page, 'First Name')).toBeVisible()
}

const describeChild = async (page: Page, firstName: string, day: string) => {
  await field(page, 'First Name').fill(firstName)
  await field(page, 'Last Name').fill('Wang')
  await button(page, 'Next').click()
  await field(page, 'Nickname (optional)').click()
  await button(page, 'Next').click()
  await pickDay(page, "Enter your child's date of birth", day)
  await button(page, 'Next').click()
  await field(page, 'Email').fill(addressOf(firstName))
  await field(page, 'Confirm Email').fill(addressOf(firstName))
  await field(page, 'Confirm Email').press('Enter')
  await expect(heading(page, `Give ${firstName} the physical Zunto Smart Card`)).toBeVisible()
}

const acceptTerms = async (page: Page) => {
  await field(page, 'Create Password').fill(PASSWORD)
  await field(page, 'Re-enter your Password').fill(PASSWORD)
  await button(page, 'Next').click()
  await expect(page.frameLocator('iframe').getByText('Who may use Zunto')).toBeVisible()
  await button(page, 'I Agree, Next').click()
  const bankTerms = page.frameLocator('iframe[title="Zunto Smart Card Terms & Conditions"]')
  await expect(bankTerms.getByText('1. The agreement')).toBeInViewport()
  await expect(button(page, 'I Agree, Next')).toBeDisabled()
  await page.mouse.move(180, 400)
  await page.mouse.wheel(0, 5000)
  await button(page, 'I Agree, Next').click()
}

const getStarted = async (page: Page) => {
  await expect(heading(page, "You're all set!")).toBeVisible()
  await button(page, 'Get Started').click()
  await page.getByLabel('Password', {exact: true}).fill(PASSWORD)
  await button(page, 'Log In').click()
  await expect(page.getByText('$0.00').first()).toBeVisible()
}

const mailedLink = async (world: SandboxWorld, address: string) => {
  const mail = (await world.outbox()).findLast(({to}) => to === address)
  return `/${mail?.link}`
}

test.use({recipe: {hasHistory: false, parent: {balance: '100.00'}, children: []}})

test('a family starts: one child comes by the mailed link, the other by the code', async ({
  page,
  world,
  signIn,
  browser,
}) => {
  test.slow()
  const openPhone = async () => {
    const context = await browser.newContext()
    await context.addCookies([{name: 'sandbox-world', value: world.key, url: new URL(page.url()).origin}])
    const phone = await context.newPage()
    await passFirstLaunch(phone)
    await rememberOnDevice(phone)
    return phone
  }

  await rememberOnDevice(page)
  await signIn(page, 'Claire')
  await openInvitation(page)
  await describeChild(page, 'Anne', '2015-03-05')
  await page.getByRole('checkbox').click()
  await button(page, 'Next').click()
  await expect(page.getByText('March 5, 2015').last()).toBeInViewport()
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
  const familyLoads = await world.requests('/users', 'GET')
  await button(page, 'Back to Home').click()
  await expect(card(page, 'Anne')).toContainText('anne@zunto.example')
  expect(await world.requests('/users', 'GET')).toHaveLength(familyLoads.length)

  await openInvitation(page)
  await describeChild(page, 'Ben', '2012-11-20')
  await button(page, 'Next').click()
  await button(page, 'Send Invitation').click()
  await button(page, 'See invite code').click()
  const {inviteCode = ''} = await world.account('Ben')
  for (const character of inviteCode)
    await expect(page.getByText(character, {exact: true}).first()).toBeVisible()

  const annesPhone = await openPhone()
  await annesPhone.goto(await mailedLink(world, 'anne@zunto.example'))
  await expect(annesPhone.getByText('anne@zunto.example')).toBeVisible()
  await pickDay(annesPhone, 'Month, Day, Year', '2015-03-05')
  await button(annesPhone, 'Next').click()
  await acceptTerms(annesPhone)
  await getStarted(annesPhone)

  const bensPhone = await openPhone()
  await bensPhone.goto('/signin')
  await button(bensPhone, 'Sign Up').click()
  await bensPhone.getByRole('button', {name: /child/i}).click()
  await button(bensPhone, 'Yes').click()
  await button(bensPhone, 'Use Invite Code').click()
  await bensPhone.getByLabel('Character 1 of 4').click()
  await bensPhone.keyboard.type(inviteCode)
  await button(bensPhone, 'Confirm').click()
  await pickDay(bensPhone, 'Month, Day, Year', '2012-11-21')
  await expect(bensPhone.getByText('Please make sure your date of birth is entered correctly')).toBeVisible()
  await pickDay(bensPhone, 'November 21, 2012', '2012-11-20')
  await button(bensPhone, 'Next').click()
  await acceptTerms(bensPhone)
  await getStarted(bensPhone)

  await signIn(page, 'Claire')
  for (const child of ['Anne', 'Ben'])
    await expect(card(page, child).getByRole('button', {name: 'Send money'})).toBeEnabled()
})
