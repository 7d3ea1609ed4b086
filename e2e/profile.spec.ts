/*
 * Checks how a parent changes the nickname, mailing address and picture on her profile. Each test
 * starts signed in with the profile open, edits through the page and then compares the requests
 * that reached the server with what is shown. Held, delayed and failing answers show what happens
 * when somebody goes on before a save is finished. The picture tests draw their own image, so that
 * a colour tells which part of it was kept.
 */
import type {Page} from '@playwright/test'
import {expect, holdRequests, test} from './support/test'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name})
/**
 * Waiting for the name at the end lets callers use the screen at once, also after a second
 * sign-in.
 */
const open = async (page: Page) => {
  await button(page, 'Settings').click()
  await button(page, 'Profile').click()
  await expect(page.getByText('First Name')).toBeVisible()
}

/** A wide picture, red on the left and blue on the right. */
const redAndBlue = async (page: Page) => {
  // Drawn in the browser, which has a canvas: of the 400 pixels across, the first 200 are red and
  // the rest blue.
  const url = await page.evaluate(() => {
    const canvas = document.createElement('canvas')
    canvas.width = 400
    canvas.height = 200
    const context = canvas.getContext('2d')
    for (const [colour, left] of [
      ['#f00', 0],
      ['#00f', 200],
    ] as const) {
      if (context) context.fillStyle = colour
      context?.fillRect(left, 0, 200, 200)
    }
    return canvas.toDataURL()
  })
  // A data URL is a header, a comma and the base64 text, so the second part holds the bytes. The
  // canvas writes PNG by default, in line with the type given to the file chooser.
  return Buffer.from(url.split(',')[1], 'base64')
}

/** Near the left edge, as strong or weak parts. */
const colourOf = (page: Page, address: string) =>
  page.evaluate(async (url) => {
    const picture = await createImageBitmap(await (await fetch(url)).blob())
    const context = new OffscreenCanvas(picture.width, picture.height).getContext('2d')
    context?.drawImage(picture, 0, 0)
    // A tenth of the way across and half way down: in a picture of 200 by 200 that is the point
    // 20, 100. Without a context the list is empty and equals no colour.
    const dot = context?.getImageData(picture.width / 10, picture.height / 2, 1, 1).data ?? []
    // Drops the opacity and rounds each part, because JPEG shifts colours a little: 3, 0, 250
    // becomes 0, 0, 255.
    return [...dot].slice(0, 3).map((part) => (part > 127 ? 255 : 0))
  }, address)

test.use({recipe: {name: 'family-with-two-kids'}})
test.beforeEach(async ({page, signIn}) => {
  await signIn(page, 'Claire')
  await open(page)
})

test('a nickname is saved once, and not lost unasked', async ({page, world}) => {
  const field = page.getByLabel('Nickname (optional)')
  const save = button(page, 'Save')
  await button(page, /Nickname/).click()
  await expect(save).toBeDisabled()
  await field.fill('   ')
  await expect(save).toBeDisabled()
  // The space at the end is there on purpose: the saved name must come without it.
  await field.fill('Captain ')
  await page.goBack()
  // Leaving with unsaved text brings up a question, and its Back button returns to the form with
  // the text kept.
  await page.getByRole('dialog').getByRole('button', {name: 'Back'}).click()
  await expect(field).toHaveValue(/^Captain ?$/)
  const letGo = await holdRequests(page, '/users/profile')
  // As on a phone, where a press leaves the focus in the field.
  await field.focus()
  // A dispatched event, unlike a real click, doesn't move the focus to the button, so the next key
  // still goes to the field.
  await save.dispatchEvent('click')
  // The save is still held here, so this letter must not get into the name.
  await page.keyboard.type('y')
  await expect(field).toHaveValue('Captain')
  await expect(field).toBeFocused()
  // Nobody has to wait for it.
  await page.goBack()
  await expect(save).toBeHidden()
  letGo()
  await expect(page.getByText('Captain')).toBeVisible()
  const sent = await world.requests('/users/profile', 'PATCH')
  // Comparing the whole list shows that there was one request, with the trimmed name and nothing
  // else.
  expect(sent.map(({body}) => body)).toEqual([{nickName: 'Captain'}])

  // The two seconds leave time to go back before the refusal arrives. It must then be told outside
  // the form, and the old name stays.
  await world.nextAnswer({method: 'PATCH', path: '/users/profile', status: 422, delay: 2000})
  await button(page, /Nickname/).click()
  await field.fill('Admiral')
  await save.click()
  await page.goBack()
  await expect(field).toHaveCount(0)
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', {name: 'Close'}).click()
  await expect(page.getByText('Captain')).toBeVisible()
})

test('the post goes to the address that was entered last', async ({page, world, signIn}) => {
  const street = page.getByLabel('Street Name')
  const city = page.getByLabel('City')
  const save = button(page, 'Save')
  await button(page, /Mailing Address/).click()
  await expect(save).toBeDisabled()

  // Keeps the details of the chosen address back while the city is typed and the form is sent.
  // What was typed by hand must win over the details that come later.
  const letGo = await holdRequests(page, '/places/place/details/json*')
  await street.fill('Queen')
  await button(page, /100 Queen St W/).click()
  await expect(street).toHaveValue('100 Queen St W')
  await city.fill('Old Toronto')
  await save.click()
  letGo()
  await expect(save).toBeHidden()
  await expect(page.getByText('100 Queen St W')).toBeVisible()
  const saved = await world.requests('/users/address', 'POST')
  expect(saved.map(({body}) => body)).toMatchObject([
    {primaryAddress: '100 Queen St W', city: 'Old Toronto', provinceState: 'ON', postalCode: 'M5H 2N2'},
  ])

  await button(page, /Mailing Address/).click()
  // Without its details the suggestion gives only the street, and the city has to be asked for
  // instead of being kept from the old address.
  await world.nextAnswer({method: 'GET', path: '/places/place/details/json', status: 500})
  await street.fill('second')
  await button(page, /2121 Second Ave/).click()
  await expect(page.getByText('City is required')).toBeVisible()
  await expect(street).toHaveValue('2121 Second Ave')
  await city.fill('Whitehorse')
  await button(page, /Province/).click()
  await button(page, 'Yukon').click()

  await street.fill('12 Main Street')
  // This is only half of a postal code, and leaving the field brings up the complaint.
  await page.getByLabel('Postal Code').fill('k1a')
  await page.getByLabel('Postal Code').blur()
  await expect(page.getByText('Postal Code invalid')).toBeVisible()
  await expect(save).toBeDisabled()
  // Typed in small letters without a space, the code is to be shown and sent as Y1A 0B1.
  await page.getByLabel('Postal Code').fill('y1a0b1')
  await save.dblclick()
  await expect(save).toBeHidden()
  await expect(page.getByText('12 Main Street')).toBeVisible()
  await expect(page.getByText('Y1A 0B1')).toBeVisible()
  // The first request belongs to the save checked above. The second is the one from the double
  // click, and nothing may follow it.
  const [, sent, ...others] = await world.requests('/users/address', 'POST')
  expect(others).toHaveLength(0)
  expect(sent.body).toMatchObject({mailing: true, postalCode: 'Y1A 0B1', firstName: 'Claire'})
  // toMatchObject lets extra properties pass, so these are ruled out by name.
  for (const field of ['fromVQL', 'active', 'createdAt', 'updatedAt'])
    expect(sent.body).not.toHaveProperty(field)

  await signIn(page, 'Claire')
  await open(page)
  await expect(page.getByText('12 Main Street')).toBeVisible()
})

const picture = (page: Page) => button(page, 'Profile picture')
/**
 * Reads the source once and doesn't wait for it to change, so it is polled wherever a new picture
 * is expected.
 */
const shown = (page: Page) => picture(page).locator('img').first().getAttribute('src')
const remove = (page: Page) => button(page, 'Delete Profile Picture')
const choose = async (page: Page) => {
  // The wait for the chooser starts before the presses that open it and is awaited only
  // afterwards, or the event could be missed.
  const chooser = page.waitForEvent('filechooser')
  await picture(page).click()
  await button(page, 'Select Profile Picture').click()
  const buffer = await redAndBlue(page)
  // The name holds characters that mean something in an address. The key checked later has none of
  // them.
  await (await chooser).setFiles({name: 'us & them?.png', mimeType: 'image/png', buffer})
}

test('a picture is chosen, moved in its circle and sent, and can be taken away', async ({
  page,
  world,
  signIn,
}) => {
  const usual = await shown(page)

  await choose(page)
  await button(page, 'Cancel').click()
  expect(await shown(page)).toBe(usual)

  await choose(page)
  const {x, y, width} = (await page.getByRole('img', {name: /Your picture/}).boundingBox()) ?? {
    x: 0,
    y: 0,
    width: 0,
  }
  // Drags from the centre to one width left of the edge. For a picture 300 wide that is 450 to the
  // left, which brings its right half into the circle.
  await page.mouse.move(x + width / 2, y + width / 2)
  await page.mouse.down()
  await page.mouse.move(x - width, y + width / 2, {steps: 4})
  await page.mouse.up()
  await button(page, 'Choose').click()
  // The request follows some time after the press, so the list is polled instead of read once.
  await expect.poll(() => world.requests('/users/profile', 'PATCH')).toHaveLength(1)
  const [{body}] = await world.requests('/users/profile', 'PATCH')
  expect(body).toMatchObject({
    profileImgKey: expect.stringMatching(/^\/profile-images\/[\w-]+\.jpe?g$/),
  })

  // After a new sign-in the picture has to come from what was saved, not from what the page still
  // remembered.
  await signIn(page, 'Claire')
  await open(page)
  await expect.poll(() => shown(page)).toContain(body.profileImgKey)
  // The picture's right half is blue.
  expect(await colourOf(page, (await shown(page)) ?? '')).toEqual([0, 0, 255])

  await picture(page).click()
  await remove(page).click()
  await expect.poll(() => shown(page)).toBe(usual)
  await expect.poll(() => world.requests('/users/profile', 'PATCH')).toHaveLength(2)
  // Taking the picture away is a save as well, with null for the key.
  expect((await world.requests('/users/profile', 'PATCH'))[1].body).toEqual({
    profileImgKey: null,
  })
})

test('after a picture that could not be sent, none shows until the screen is opened again', async ({
  page,
  world,
}) => {
  const usual = await shown(page)
  await choose(page)
  await button(page, 'Choose').click()
  // The first picture must be saved before the failure is prepared, as that one is meant for the
  // second picture.
  await expect.poll(() => world.requests('/users/profile', 'PATCH')).toHaveLength(1)
  await expect(picture(page)).toBeEnabled()
  await world.nextAnswer({method: 'GET', path: '/users/presignedurl/:name', status: 500})
  await choose(page)
  await button(page, 'Choose').click()
  await page.getByRole('dialog').getByRole('button', {name: 'Close'}).click()
  // The usual picture returns here, not the one that was saved first, and so there is nothing to
  // delete either.
  await expect.poll(() => shown(page)).toBe(usual)
  await picture(page).click()
  await expect(button(page, 'Select Profile Picture')).toBeVisible()
  await expect(remove(page)).toBeHidden()
  await button(page, 'Cancel').click()

  await page.goBack()
  await button(page, 'Profile').click()
  // The failed attempt changed nothing on the server, so opening the screen again brings the first
  // picture back.
  await expect.poll(() => shown(page)).toContain('/profile-images/')
  await picture(page).click()
  await expect(remove(page)).toBeVisible()
})
