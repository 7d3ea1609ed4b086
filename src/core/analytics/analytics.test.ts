/*
 * Tests the analytics service by itself, then together with the store's middleware under different
 * build settings. Fake backends record what would leave the app, which shows the copying, the
 * filtering of values and the choice between real and console backends.
 */
import {AnalyticsService} from './analyticsService'

const backends = () => ({
  analytics: {trackEvent: jest.fn(), trackIdentity: jest.fn(), trackScreen: jest.fn()},
  attribution: {trackAttribution: jest.fn(), trackIdentity: jest.fn(), getVendorId: jest.fn()},
})

/** Loads the store's middleware as a build with these settings would. */
const loadMiddleware = (settings: Record<string, string>) => {
  const {analytics, attribution} = backends()
  const log = jest.spyOn(console, 'log').mockImplementation(() => {})
  // The service picks its backends while its module loads, so the registry is emptied and the
  // mocks are put in place before the `require`. `doMock` isn't hoisted, which lets the factories
  // use the local fakes.
  jest.resetModules()
  jest.doMock('../config/Config', () => ({Config: settings}))
  jest.doMock('./segmentAnalytics', () => ({segmentAnalytics: () => analytics}))
  jest.doMock('./appsFlyerAttribution', () => ({appsFlyerAttribution: () => attribution}))
  const {analyticsMiddleware} = require('@/store/analyticsMiddleware')
  const next = jest.fn()
  // Redux middleware takes the store, then `next`, then the action; what is left here is the
  // function that takes actions.
  const dispatch = analyticsMiddleware({} as never)(next)
  return {analytics, attribution, log, next, dispatch}
}

test('backends get copies, so later changes of the screen stay at home', () => {
  const {analytics, attribution} = backends()
  const service = new AnalyticsService(analytics, attribution)
  const properties = {value: 5}
  service.trackEvent('fund_amount_changed', properties)
  service.trackAttribution('parent_loaded_funds')
  // A mock keeps a reference to its arguments, so without a copy the check below would see 7
  // instead of 5.
  properties.value = 7
  expect(analytics.trackEvent).toHaveBeenCalledWith('fund_amount_changed', {value: 5})
  // Properties that were left out arrive as an empty record, not as undefined.
  expect(attribution.trackAttribution).toHaveBeenCalledWith('parent_loaded_funds', {})
})

test('three actions are reported on their way to the store, and only safe values leave', () => {
  const {analytics, attribution, dispatch, next} = loadMiddleware({ENV: 'PROD'})
  // Of these, `memberId`, `ids` and the child's `userType` get through; the e-mail address and the
  // child's name are dropped, the latter although it is nested.
  const params = {memberId: 'm1', email: 'a@b.c', child: {userType: 'Child', name: 'Ava'}, ids: ['1', '2']}
  // Shaped like a React element. It is dropped whole, even though its props hold a key that is let
  // through elsewhere.
  const element = {$$typeof: Symbol('element'), props: {memberId: 'm1'}}
  const actions = [
    {
      type: 'NAVIGATION_SCREEN_CHANGED',
      payload: {screenName: 'Home', path: ['Tabs', 'Home'], params: {...params, element}},
    },
    {type: 'NAVIGATION_SCREEN_CHANGED', payload: {screenName: 'Play', path: ['Tabs', 'Play']}},
    {type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: 'm1', userType: 'Parent', email: 'a@b.c'}},
    {type: 'CHILDREN/POST_CHILD_INVITE_SUCCESS', payload: {childMember: {memberId: 'c1'}}},
    {type: 'ROOT/LOGOUT'},
  ]
  actions.forEach(dispatch)

  // A screen without params is still reported with an empty record for them.
  expect(analytics.trackScreen.mock.calls).toEqual([
    ['Home', {path: ['Tabs', 'Home'], params: {memberId: 'm1', child: {userType: 'Child'}, ids: ['1', '2']}}],
    ['Play', {path: ['Tabs', 'Play'], params: {}}],
  ])
  expect(analytics.trackIdentity).toHaveBeenCalledWith('m1', {userType: 'Parent'})
  expect(attribution.trackIdentity).toHaveBeenCalledWith('m1', {userType: 'Parent'})
  // The invitation is the one attribution event; the login reaches this backend as an identity
  // only.
  expect(attribution.trackAttribution.mock.calls).toEqual([['child_invite_sent', {childId: 'c1'}]])
  // All the actions, the logout included, reach the store unchanged and in order, with the values
  // that were kept from the backends.
  expect(next.mock.calls.flat()).toEqual(actions)
})

// The environment's name is compared exactly, so "prod" in small letters gets the console too.
test.each<Record<string, string>>([{}, {ENV: 'DEV'}, {ENV: 'prod'}])(
  'a build with %p only tells the console',
  (settings) => {
    const {analytics, attribution, dispatch, log} = loadMiddleware(settings)
    dispatch({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: 'm1', userType: 'Parent'}})
    expect(analytics.trackIdentity).not.toHaveBeenCalled()
    expect(attribution.trackIdentity).not.toHaveBeenCalled()
    expect(log).toHaveBeenCalledWith('Analytics Identity:', {userId: 'm1', traits: {userType: 'Parent'}})
  },
)
