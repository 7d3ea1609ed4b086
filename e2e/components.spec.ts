/*
 * Tries single components in a browser, with the app started in its storybook setting. `openStory`
 * loads the start page and presses the button that bears the story's name, after which a test
 * works the component as a person would, by mouse, touch or keyboard. Results are read from the
 * page itself, often from a line in which the story repeats what the component reported, such as
 * "Chosen: 20". Apart from the sign-in to a bank, which needs an account and a visit from the
 * service, the tests need no data of their own.
 */
import type {Page} from '@playwright/test'
import {expect, test} from './support/test'

test.use({recipe: {name: 'family', settings: {IS_STORYBOOK: 'true'}}})

/**
 * The start page is loaded each time, so no state of an earlier story is left. The name must match
 * exactly, or one that is part of another would find two buttons.
 */
const openStory = async (page: Page, name: string) => {
  await page.goto('/')
  await page.getByRole('button', {name, exact: true}).click()
}

test.describe('a flow of pages', () => {
  const field = (page: Page, name: string) => page.getByRole('textbox', {name})
  const next = (page: Page) => page.getByRole('button', {name: 'Next'})
  const back = (page: Page) => page.getByRole('button', {name: 'Back'})

  test.beforeEach(async ({page}) => {
    await openStory(page, 'FormFlow: with header')
    await page.getByRole('button', {name: 'Start'}).click()
  })

  test('turns one page a press, however fast, and keeps what was typed', async ({page}) => {
    await field(page, 'First name').fill('Ann')
    // The second press falls while the first still turns the page. It must not count, or the flow
    // would run past Last name. The five presses below test the same from the second page.
    await next(page).dblclick()
    await expect(field(page, 'Last name')).toBeVisible()
    await field(page, 'Last name').fill('Roy')
    await next(page).click({clickCount: 5})
    await expect(page.getByRole('heading', {name: 'Almost there'})).toBeVisible()

    // Only the page that is shown can be reached.
    await expect(page.getByRole('textbox')).toHaveCount(1)
    await field(page, 'Nickname').focus()
    // Tab is pressed more often than the page has text fields, to find out whether focus can stray
    // to a page beside the shown one. Whatever takes the focus must lie wholly on screen.
    for (let press = 0; press < 8; press += 1) {
      await page.keyboard.press('Tab')
      const place = page.locator('*:focus')
      // Focus can also leave the document for the browser's own controls. Nothing matches then,
      // and there is nothing to check.
      if (await place.count()) await expect(place).toBeInViewport({ratio: 1})
    }

    await back(page).click()
    // While pages slide, two fields may be there at once. A single one means that the turn is
    // over.
    await expect(page.getByRole('textbox')).toHaveCount(1)
    await expect(field(page, 'Last name')).toHaveValue('Roy')
    await next(page).click()
    await expect(page.getByRole('textbox')).toHaveCount(1)
    // Nickname was focused before but never filled in, so it comes back empty, while Last name
    // kept its value. Focus must land in it without a press.
    await expect(field(page, 'Nickname')).toHaveValue('')
    await expect(field(page, 'Nickname')).toBeFocused()
    await expect(field(page, 'Nickname')).toBeInViewport({ratio: 1})
    await field(page, 'Nickname').fill('Annie')
    await next(page).click()
    await expect(page.getByText('First name: Ann')).toBeVisible()
    await expect(page.getByText('Nickname: Annie')).toBeVisible()
  })

  test('can’t be left by accident while a page slides in', async ({page}) => {
    // The header tells when a page has arrived.
    const step = page.getByRole('progressbar', {name: 'Progress'})
    const names = ['Next', 'Back']
    // Both presses are made inside the page, 100 ms apart. Playwright's own click waits until a
    // button stands still, so it could never hit one in the middle of a slide.
    await page.evaluate(async ([first, second]) => {
      const press = (name: string) => document.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click()
      press(first)
      await new Promise((done) => setTimeout(done, 100))
      press(second)
    }, names)
    // The step stays at 2 because the early Back was ignored. Once the page has arrived, Back
    // works again: first to step 1, then out of the flow.
    await expect(step).toHaveAttribute('aria-valuenow', '2')
    await expect(field(page, 'Last name')).toBeVisible()
    await back(page).click()
    await expect(step).toHaveAttribute('aria-valuenow', '1')
    await expect(field(page, 'First name')).toBeVisible()
    await back(page).click()
    await expect(page.getByRole('button', {name: 'Start'})).toBeVisible()
  })
})

test('money is shaped as it is typed, with a comma or a point', async ({page}) => {
  await openStory(page, 'Amounts: money field')
  const amount = page.getByRole('textbox', {name: 'Amount'})
  // A comma counts as the decimal point, a third decimal is dropped instead of rounded, digits
  // after a leading zero are refused, and a bare comma gets a zero before it.
  for (const [typed, shown] of [
    ['0,5', '$0.5'],
    ['12,345', '$12.34'],
    ['007', '$0'],
    [',75', '$0.75'],
  ]) {
    await amount.fill('')
    // The characters are sent one by one, because the field shapes its text after each. `fill`
    // would set the whole text at once and pass over the steps between.
    await amount.pressSequentially(typed)
    await expect(amount).toHaveValue(shown)
  }
})

test('an amount is chosen or typed', async ({page}) => {
  await openStory(page, 'Amounts: ButtonAmounts')
  await page.getByRole('radio', {name: '$20'}).click()
  await expect(page.getByText('Chosen: 20')).toBeVisible()
  await page.getByRole('radio', {name: 'Custom'}).click()
  // Changing to Custom clears the earlier 20, so an amount that is no longer shown as chosen can't
  // linger.
  await expect(page.getByText('Chosen: 0')).toBeVisible()
  // Nothing is clicked before typing, so this works only if Custom moves the focus into its field.
  await page.keyboard.type('12,5')
  await expect(page.getByText('Chosen: 12.5')).toBeVisible()
})

test('a suggested place fills the address in, by hand or by keyboard', async ({page}) => {
  await openStory(page, 'AddressForm: with suggestions')
  const street = page.getByRole('textbox', {name: 'Street Name'})
  const city = page.getByRole('textbox', {name: 'City'})
  const code = page.getByRole('textbox', {name: 'Postal Code'})

  await page.getByRole('textbox', {name: /Unit/}).fill('12')
  await street.fill('queen')
  await page.getByRole('button', {name: /100 Queen St W/}).tap()
  await expect(street).toHaveValue('100 Queen St W')
  await expect(city).toHaveValue('Toronto')
  await expect(code).toHaveValue('M5H2N2')
  await expect(page.getByRole('button', {name: /Province, Ontario/})).toBeVisible()

  // The service knows no postal code for this one.
  await street.fill('second ave')
  await expect(page.getByRole('button', {name: /2121 Second Ave/})).toBeVisible()
  // Filling left the focus in the street field. From there two presses of Tab reach the
  // suggestion, and Enter takes it without any pointer.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(city).toHaveValue('Whitehorse')
  // The code of the first address must go, or M5H2N2 from Toronto would stand beside Whitehorse.
  // The unit was typed by the user and isn't part of a suggestion, so it stays.
  await expect(code).toHaveValue('')
  await expect(page.getByRole('textbox', {name: /Unit/})).toHaveValue('12')

  await page.getByRole('button', {name: /Province/}).click()
  await page.getByRole('button', {name: 'Yukon', exact: true}).click()
  // The list gives the focus back when it has gone.
  await expect(page.getByRole('button', {name: 'Province, Yukon'})).toBeFocused()
  // End puts the cursor behind the last letter, so the typing goes on from the suggested text
  // instead of landing within it.
  await street.press('End')
  await street.pressSequentially('nue')
  await page.getByRole('button', {name: 'Clear address'}).click()
  await expect(street).toHaveValue('')
  // Clearing empties the street only; the city chosen with it remains.
  await expect(city).toHaveValue('Whitehorse')
})

test.describe('the children’s carousel', () => {
  const days = (page: Page, child: string) => page.getByRole('heading', {name: `${child}’s days`})

  test.beforeEach(async ({page}) => {
    await openStory(page, 'ChildrenCarouselHeader: on a tab')
    await page.getByRole('button', {name: 'Start'}).click()
    await expect(days(page, 'Maya')).toBeVisible()
  })

  test('chooses the child in the centre, by mouse and by touch', async ({page, context}) => {
    // The cards' own box gives the height at which to drag, so the gesture meets them wherever the
    // header lies.
    const cards = await page.getByRole('slider', {name: 'Maya, 1 of 3'}).boundingBox()
    const y = cards!.y + cards!.height / 2
    await page.mouse.move(300, y)
    await page.mouse.down()
    // The way is split into eight moves of 20 pixels, so that the carousel sees a drag and not a
    // jump. Those 160 pixels to the left bring the next child, Noah, to the centre.
    await page.mouse.move(140, y, {steps: 8})
    await page.mouse.up()
    await expect(days(page, 'Noah')).toBeVisible()

    // Playwright's touchscreen can only tap, so the drag is sent through the DevTools protocol,
    // which ties this test to Chromium.
    const device = await context.newCDPSession(page)
    // A call without places, as for `touchEnd`, sends an empty list of points: the finger has been
    // lifted.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
      device.send('Input.dispatchTouchEvent', {type, touchPoints: places.map((x) => ({x, y}))})
    await touch('touchStart', 300)
    // Sixteen moves of 10 pixels cover the same way as the mouse did, from 300 to 140.
    for (let x = 290; x >= 140; x -= 10) await touch('touchMove', x)
    await touch('touchEnd')
    await expect(days(page, 'Zoe')).toBeVisible()
  })

  test('makes room when one scrolls, and comes back when pressed', async ({page}) => {
    const expand = page.getByRole('button', {name: 'Expand'})
    await expect(expand).toBeHidden()
    await page.mouse.move(180, 500)
    await page.mouse.wheel(0, 600)
    await expect(page.getByText('Day 1', {exact: true})).not.toBeInViewport()
    const settings = page.getByRole('button', {name: 'Settings'})
    await expect(settings).toBeHidden()
    // The window is made smaller while the header is folded. The last day must still be reachable
    // in full, so the list's length has to follow the new height.
    await page.setViewportSize({width: 375, height: 600})
    await page.mouse.wheel(0, 5000)
    await expect(page.getByText('Day 40', {exact: true})).toBeInViewport({ratio: 1})
    await expand.click()
    await expect(expand).toBeHidden()
    // The pressed button vanishes with the press, so the focus needs a new place, and the carousel
    // takes it. The list returns to its first day as well.
    await expect(page.getByRole('slider', {name: 'Maya, 1 of 3'})).toBeFocused()
    await expect(settings).toBeVisible()
    await expect(page.getByText('Day 1', {exact: true})).toBeInViewport()
  })
})

test('pages are swiped by mouse, or turned by a button', async ({page}) => {
  await openStory(page, 'ZuntoSwiper: pages')
  await expect(page.getByText('Page 1 of 3')).toBeVisible()
  await page.mouse.move(320, 350)
  await page.mouse.down()
  // Moving 240 pixels to the left turns exactly one page. The button then takes the swiper on from
  // there, so both ways share one position.
  await page.mouse.move(80, 350, {steps: 8})
  await page.mouse.up()
  await expect(page.getByText('Page 2 of 3')).toBeVisible()
  await page.getByRole('button', {name: 'Next'}).click()
  await expect(page.getByText('Page 3 of 3')).toBeVisible()
  await expect(page.getByText('Spend')).toBeInViewport({ratio: 1})
})

test('the bank’s sign-in names its true host and closes once', async ({page, world, baseURL}) => {
  const {email, password} = await world.account('Claire')
  const headers = {'x-sandbox-world': world.key}
  const signIn = await page.request.post('/users/login', {headers, data: {username: email, password}})
  const session = await signIn.json()
  // The visit is opened by a signed-in request, and its id then goes into the address. An iframe
  // can't send an authorization header, so the address has to be enough by itself.
  const visit = await page.request.post('/browser-cookie/user-cookie', {
    headers: {...headers, authorization: `Bearer ${session.accessToken}`},
    data: {cookieMode: 'funding'},
  })
  const {id} = await visit.json()

  await openStory(page, 'AuthWebViewModal: bank sign-in')
  await page.getByRole('textbox', {name: 'authURL'}).fill(`${baseURL}/browser-cookie/user-cookie/${id}`)
  await page.getByRole('button', {name: 'Sign in to your bank'}).click()
  // The exact match accepts the bare host only, without port or path. It relies on the tests being
  // served from localhost.
  await expect(page.getByText('localhost', {exact: true})).toBeVisible()
  const bank = page.frameLocator('iframe')
  await bank.getByLabel('Username').fill('claire')
  await bank.getByLabel('Password').fill('anything')
  await bank.getByRole('button', {name: 'Sign in'}).click()
  await expect(page.locator('iframe')).toBeHidden()
  // The story adds a word for each closing. The exact text shows that signing in closed the window
  // once, and the longer one below that Cancel added a single closing more.
  await expect(page.getByText('Closed: signed in', {exact: true})).toBeVisible()

  await page.getByRole('button', {name: 'Sign in to your bank'}).click()
  await page.getByRole('button', {name: 'Cancel'}).click()
  await expect(page.getByText('Closed: signed in, by itself', {exact: true})).toBeVisible()
})

test('a short code is typed, mended and pasted', async ({page, context}) => {
  // Without these permissions the page couldn't write to the clipboard for the paste at the end.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await openStory(page, 'PinCodeInput: typed')
  const box = (place: number) => page.getByRole('textbox', {name: `Character ${place} of 4`})
  const code = (text: string) => expect(page.getByText(`Code: ${text}`, {exact: true})).toBeVisible()

  await box(1).focus()
  // Two equal letters in a row must fill two boxes, and one press of focus must do for all four.
  await page.keyboard.type('AAB1')
  await code('AAB1')
  await box(1).focus()
  // Typing over filled boxes replaces them one at a time: AAB1 becomes ACB1, with the focus on the
  // third box.
  await page.keyboard.type('AC')
  await code('ACB1')
  await expect(box(3)).toBeFocused()
  await page.keyboard.press('Backspace')
  await page.keyboard.press('Backspace')
  await expect(box(2)).toBeFocused()
  await page.evaluate(() => navigator.clipboard.writeText('A7K9XY'))
  // The focus is on the second box, yet the paste fills the code from the first. Of the six
  // characters the first four are kept.
  await page.keyboard.press('Control+V')
  await code('A7K9')
})

// Whoever was born on `lastDay` turns six today, and on `nextDay` only tomorrow. In St. John's
// 23:59 on March 8 is 02:29 on March 9 in UTC, and in Tokyo 00:01 on June 30 is still June 29
// there. Counting in UTC would therefore be a day out.
for (const [timezoneId, now, lastDay, nextDay] of [
  ['America/St_Johns', '2026-03-08T23:59:00-02:30', '2020-03-08', '2020-03-09'],
  ['America/Vancouver', '2026-11-01T00:30:00-07:00', '2020-11-01', '2020-11-02'],
  ['Asia/Tokyo', '2026-06-30T00:01:00+09:00', '2020-06-30', '2020-07-01'],
]) {
  test.describe(`a date of birth in ${timezoneId}`, () => {
    test.use({timezoneId})

    test('counts in the days of the place', async ({page, world}) => {
      // The time is set before the story loads, so that the picker finds its limits from it.
      await world.clock.set(now)
      await openStory(page, 'ZuntoDatePicker: date of birth')
      const refusal = page.getByText('Between 6 and 18 years old')
      const choose = async (day: string) => {
        await page.getByRole('button', {name: /Date of birth/}).click()
        await page.getByRole('dialog').getByLabel('Date of birth').fill(day)
        await page.getByRole('button', {name: 'Confirm'}).click()
        // Noon in UTC, written out in UTC, keeps the chosen day whatever zone the tests run in:
        // 2020-03-08 is expected as March 8, 2020.
        const date = new Date(`${day}T12:00:00Z`)
        const written = date.toLocaleDateString('en-US', {dateStyle: 'long', timeZone: 'UTC'})
        await expect(page.getByText(written)).toBeVisible()
      }
      // The refused day comes first. The message is then known to appear, and its absence for the
      // allowed day means something.
      await choose(nextDay)
      await expect(refusal).toBeVisible()
      await choose(lastDay)
      await expect(refusal).toBeHidden()
    })
  })
}
