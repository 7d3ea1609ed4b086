import {withoutSecrets} from './withoutSecrets'

test('addresses leave without their queries, pages and screens not at all', () => {
  const {beforeBreadcrumb, beforeSend} = withoutSecrets
  const request = {
    category: 'fetch',
    data: {url: 'https://zunto.example/users/token?refreshToken=t', status: 200},
  }
  expect(beforeBreadcrumb(request)?.data).toEqual({url: 'https://zunto.example/users/token', status: 200})
  const lookUp = {category: 'fetch', data: {url: '/users/AB12/validate-child-invite-code'}}
  expect(JSON.stringify(beforeBreadcrumb(lookUp))).not.toContain('AB12')
  expect(beforeBreadcrumb({category: 'navigation', data: {to: '/signin/resetpassword/t'}})).toBeNull()
  expect(JSON.stringify(beforeSend({request: {url: '/signin/resetpassword/t'}}))).not.toContain(
    'resetpassword',
  )
})
