/*
 * Signs a parent in with both Segment hosts answered inside the browser, and collects what the
 * application posts there. The events must show a page view and an identified user, and must
 * nowhere hold the lower-case first name.
 */
import {expect, test} from './support/test'

test.use({recipe: {name: 'family', settings: {ENV: 'PROD', SEGMENT_ANALYTICS_SOURCE_KEY: 'a-key'}}})

test('product analytics reach their service from a browser', async ({page, signIn}) => {
  const sent: {type: string; name?: string; userId?: string}[] = []
  const headers = {'access-control-allow-origin': '*', 'access-control-allow-headers': '*'}
  await page.route('https://cdn.segment.com/**', (route) =>
    route.fulfill({headers, json: {integrations: {'Segment.io': {apiKey: 'a-key'}}}}),
  )
  await page.route('https://api.segment.io/**', (route) => {
    sent.push(route.request().postDataJSON())
    return route.fulfill({headers, json: {success: true}})
  })
  await signIn(page, 'Claire')
  // Events may come after the sign-in returns, so this one is polled for; the checks below read
  // the list once.
  await expect.poll(() => sent).toContainEqual(expect.objectContaining({type: 'page', name: 'ParentHome'}))
  expect(sent).toContainEqual(expect.objectContaining({type: 'identify', userId: expect.any(String)}))
  expect(JSON.stringify(sent)).not.toContain('claire')
})
