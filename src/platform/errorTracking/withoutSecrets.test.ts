/*
 * Calls the two hooks directly with made-up breadcrumbs and a report, so the tracker itself
 * doesn't run.
 */
import {withoutSecrets} from './withoutSecrets'

test('addresses leave without their queries, pages and presses not at all', () => {
  const {beforeBreadcrumb, beforeSend} = withoutSecrets
  const request = {
    category: 'fetch',
    data: {url: 'https://zunto.example/users/token?refreshToken=t', status: 200},
  }
  // The status has to survive; only the query goes.
  expect(beforeBreadcrumb(request)?.data).toEqual({url: 'https://zunto.example/users/token', status: 200})
  const lookUp = {category: 'fetch', data: {url: '/users/AB12/validate-child-invite-code'}}
  // The whole breadcrumb is searched, so the code may stand in no field. The path becomes
  // /users/_/validate-child-invite-code.
  expect(JSON.stringify(beforeBreadcrumb(lookUp))).not.toContain('AB12')
  expect(beforeBreadcrumb({category: 'navigation', data: {to: '/signin/resetpassword/t'}})).toBeNull()
  const message = 'div[aria-label="Emma"] > button[aria-label="Date of birth, March 3, 2012"]'
  expect(beforeBreadcrumb({category: 'ui.click', message})).toBeNull()
  expect(JSON.stringify(beforeSend({request: {url: '/signin/resetpassword/t'}}))).not.toContain(
    'resetpassword',
  )
})
