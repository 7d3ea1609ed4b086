/*
 * Follows links through a real navigation container and looks at which route is focused afterwards
 * and with which parameters. Addresses go straight to followLink; links of the attribution service
 * go through the listener that useBranchDeepLinking subscribes, which the mock lets the tests call
 * by hand. The stacks carry the names that linkTarget looks for, while their screens are blank.
 */
import {Text} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react-native'
import {attributionLinks} from '@/platform/attributionLinks'
import type {AttributionLink} from '@/platform/attributionLinks/types'
import {navigationRef} from '../navigationRef'
import {checkDeepLinkResult, followLink} from './linkTarget'
import {useBranchDeepLinking} from './useBranchDeepLinking'

// The stub returns an empty unsubscribe function because the hook's effect hands it to React as
// its cleanup.
jest.mock('@/platform/attributionLinks', () => ({attributionLinks: {subscribe: jest.fn(() => () => {})}}))

const Blank = () => <Text>page</Text>
const Screens = createStackNavigator()
const OnboardingStack = () => {
  useBranchDeepLinking()
  return (
    <Screens.Navigator>
      <Screens.Screen name="SignIn" component={Blank} />
      <Screens.Screen name="ResetPassword" component={Blank} />
      <Screens.Screen name="ChildAcceptInvitationScreen" component={Blank} />
      <Screens.Screen name="ConfirmParentActivation" component={Blank} />
      <Screens.Screen name="OTPErrorScreen" component={Blank} />
    </Screens.Navigator>
  )
}

const Root = createStackNavigator()
/**
 * The name of the root route decides the outcome: followLink dispatches only when a route called
 * OnboardingStack is there.
 */
const show = (stack: 'OnboardingStack' | 'AppStack') =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name={stack} component={stack === 'AppStack' ? Blank : OnboardingStack} />
      </Root.Navigator>
    </NavigationContainer>,
  )

const focused = () => navigationRef.getCurrentRoute()
const link = 'zunto://signin/resetpassword/t0ken'

test('a link opens its screen with what it carries', () => {
  show('OnboardingStack')
  act(() => followLink(link))
  expect(focused()).toMatchObject({name: 'ResetPassword', params: {token: 't0ken'}})
  // Both sides are compared as route names without parameters, here
  // /OnboardingStack/ResetPassword, so the token plays no part.
  expect(checkDeepLinkResult(link)?.didDeepLinkLand).toBe(true)
})

test('a page address is a link, too', () => {
  show('OnboardingStack')
  // No prefix fits this address, so its scheme and host are cut off and
  // /signin/resetpassword/t0ken is left to match.
  act(() => followLink('http://localhost:8080/signin/resetpassword/t0ken'))
  expect(focused()).toMatchObject({name: 'ResetPassword', params: {token: 't0ken'}})
})

test('while somebody is signed in a link waits, known by its screen', () => {
  show('AppStack')
  act(() => followLink(link))
  expect(focused()?.name).toBe('AppStack')
  expect(checkDeepLinkResult(link)).toMatchObject({
    didDeepLinkLand: false,
    linkPath: '/OnboardingStack/ResetPassword',
  })
})

test('a link can’t shape the header, nor lead away unasked', () => {
  show('OnboardingStack')
  // The first two names belong to the header and the third is refused by itself; "from" is unknown
  // but plain, so it passes.
  act(() =>
    followLink(`${link}?headerTitle=You%20won&titlePrimaryElementOnPress=x&overrideOnBlur=true&from=mail`),
  )
  expect(focused()?.params).toEqual({token: 't0ken', from: 'mail'})
})

test('a link can’t put another address into an invitation', () => {
  show('OnboardingStack')
  // The memberId comes from the path and stays. The other two are refused for this route by name,
  // though both are plain texts.
  act(() => followLink('zunto://childacceptinvite/child-1?email=thief@zunto.example&dateOfBirth=2015-03-05'))
  expect(focused()?.name).toBe('ChildAcceptInvitationScreen')
  expect(focused()?.params).toEqual({memberId: 'child-1'})
})

test('a link to nowhere is ignored', () => {
  show('OnboardingStack')
  act(() => followLink('zunto://settings/everything'))
  expect(focused()?.name).toBe('SignIn')
  expect(checkDeepLinkResult('zunto://settings/everything')).toBeUndefined()
})

describe('a link of the attribution service', () => {
  const arrive = (params: AttributionLink['params'], error: string | null = null) => {
    show('OnboardingStack')
    // Mounting the stack has just subscribed, so the last call holds this render's listener.
    const [listener] = jest.mocked(attributionLinks.subscribe).mock.lastCall!
    act(() => listener({error, params}))
    return focused()
  }

  test('opens a signed-out screen, with plain values only', () => {
    // The nested object falls out because it isn't a text, number or flag, the others because of
    // their names.
    const params = {
      token: 't',
      headerTitle: 'You won',
      overrideOnBlur: true,
      titlePrimaryElementOnPress: 'x',
      nested: {screen: 'x'},
    }
    const route = arrive({routeName: 'ResetPassword', params})
    expect([route?.name, route?.params]).toEqual(['ResetPassword', {token: 't'}])
  })

  test.each([
    ['an invitation', 'ChildAcceptInvitationScreen', {dateOfBirth: '2015-03-05'}],
    ['an activation', 'ConfirmParentActivation', {}],
  ])('can’t put another address into %s', (_, routeName, others) => {
    const params = {memberId: 'm1', email: 'thief@zunto.example', ...others}
    const route = arrive({routeName, params})
    expect([route?.name, route?.params]).toEqual([routeName, {memberId: 'm1'}])
  })

  test.each([
    ['a dead end', {routeName: 'OTPErrorScreen'}],
    ['a screen that is not there', {routeName: 'AppTabNavigator'}],
    ['nothing', null],
  ])('never leads to %s', (_, params) => {
    expect(arrive(params)?.name).toBe('SignIn')
  })

  test('does nothing when it failed', () => {
    // The route name alone would open the screen, so it is the error that stops it.
    expect(arrive({routeName: 'ResetPassword'}, 'No network')?.name).toBe('SignIn')
  })
})
