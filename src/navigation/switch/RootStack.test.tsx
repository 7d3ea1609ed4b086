import {Text} from 'react-native'
import {CommonActions, NavigationContainer} from '@react-navigation/native'
import {act, render} from '@testing-library/react-native'
import {navigationRef} from '../navigationRef'
import {RootStack} from './RootStack'

const Blank = () => <Text>page</Text>
const root = (route: 'OnboardingStack' | 'AppStack') => (
  <NavigationContainer ref={navigationRef}>
    <RootStack route={route} getStack={() => Blank} />
  </NavigationContainer>
)
const routes = () => navigationRef.getRootState()?.routes.map(({name}) => name)

test('another stack takes the place of the one that went', () => {
  const {rerender} = render(root('OnboardingStack'))
  rerender(root('AppStack'))
  expect(routes()).toEqual(['AppStack'])
})

test('a modal that is open stays open, over the new stack', () => {
  const {rerender} = render(root('AppStack'))
  act(() => navigationRef.dispatch(CommonActions.navigate('Modal', {name: 'Session', component: Blank})))
  rerender(root('OnboardingStack'))
  expect(routes()).toEqual(['OnboardingStack', 'Modal'])
  act(() => navigationRef.goBack())
  expect(navigationRef.getCurrentRoute()?.name).toBe('OnboardingStack')
})
