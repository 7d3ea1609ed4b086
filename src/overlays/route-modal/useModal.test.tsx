/*
 * Tests route modals inside a real stack navigator: closing by name, and the question before a
 * changed form is left. The modals are opened through the shared navigationRef, and the tests
 * mostly compare the list of root routes instead of what is drawn. Blur and translations are
 * mocked, and fake timers let each press settle before the next check.
 */
import {Text} from 'react-native'
import {NavigationContainer, useNavigation} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, render, renderHook, screen, type RenderResult} from '@testing-library/react-native'
import {navigationRef} from '@/routing/navigationRef'
import {useConfirmExitModal} from '../route-modal-contents/useConfirmExitModal'
import {ModalScreen} from './ModalScreen'
import {useModal} from './useModal'

// Draws just the children, so the modal's contents can be found without a native blur view.
jest.mock('@/platform/blur', () => ({
  Blur: ({children}: {children?: React.ReactNode}) => children ?? null,
}))
// Returns each key as its own text, which is why the tests press common:back and common:leave.
jest.mock('@/core/hooks/useTranslation', () => ({useTranslation: () => ({t: (key: string) => key})}))

const Home = () => {
  const navigation = useNavigation<{navigate: (name: string) => void}>()
  return <Text onPress={() => navigation.navigate('Form')}>open form</Text>
}

/**
 * The navigator passes no isChanged, so the default makes the form guarded throughout.
 */
const Form = ({isChanged = true}) => {
  useConfirmExitModal(isChanged)
  const navigation = useNavigation()
  return <Text onPress={navigation.goBack}>go back</Text>
}

const Stack = createStackNavigator()

let app: RenderResult

beforeEach(() => {
  // Elements and handlers in route parameters are meant: the state is never stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  // Switched on before the render, so that timers started while mounting are fake as well.
  jest.useFakeTimers()
  app = render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{animation: 'none'}}>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Modal" component={ModalScreen} options={{presentation: 'transparentModal'}} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
})
afterEach(() => jest.useRealTimers())

/**
 * Hidden elements are included because a screen may count as hidden while another lies over it.
 * Afterwards the timers that are pending at that moment run once.
 */
const press = (text: string) => {
  fireEvent.press(screen.getByText(text, {includeHiddenElements: true}))
  act(() => jest.runOnlyPendingTimers())
}
/**
 * Every modal route is called Modal, so the name in its parameters is shown instead; Home and Form
 * have none and keep their route name.
 */
const routes = () =>
  navigationRef.getRootState()?.routes.map(({name, params}) => (params as {name?: string})?.name ?? name)

test('a modal is removed by its name from below another, and the screen beneath stays the same', () => {
  // The hooks are rendered outside the navigator, which works because useModal reads navigationRef
  // and no context. Its functions depend just on the name, so one result serves the whole test.
  const error = renderHook(() => useModal({name: 'error'})).result.current
  const question = renderHook(() => useModal({name: 'question'})).result.current
  const home = navigationRef.getRootState()?.routes[0]

  act(() => error.openModal({component: () => <Text>Error</Text>}))
  expect(app.getByText('Error')).toBeTruthy()
  // An element this time, where the first modal was given a component; ModalScreen accepts both.
  act(() => question.openModal({component: <Text>Question</Text>}))
  expect(routes()).toEqual(['Home', 'error', 'question'])
  act(() => error.closeModal())
  expect(routes()).toEqual(['Home', 'question'])
  // No route has this name any more, so the list keeps its length and the root isn't reset.
  act(() => error.closeModal())
  expect(routes()).toEqual(['Home', 'question'])
  // Compares by identity: a copied route object would fail here even with equal contents.
  expect(navigationRef.getRootState()?.routes[0]).toBe(home)
})

test('a changed form is left only after the question, and then at once', () => {
  press('open form')
  press('go back')
  expect(routes()).toEqual(['Home', 'Form', 'ConfirmExitModal'])
  press('common:back')
  expect(routes()).toEqual(['Home', 'Form'])
  // Staying must not have used up the guard, so going back asks again. After that, leaving has to
  // pass the same guard without a second question, although the form still counts as changed.
  press('go back')
  press('common:leave')
  expect(routes()).toEqual(['Home'])
})
