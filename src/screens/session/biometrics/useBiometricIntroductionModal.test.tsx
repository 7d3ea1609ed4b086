/*
 * Mounts the introduction hook on a Home screen inside real navigation and modal providers, and
 * counts the routes named Modal to see whether the offer is open. The test first leaves Home
 * before the offer can come, then returns to receive it, and finally opens and closes another
 * modal with and without the offer on screen. The steps build on each other, so their order can't
 * be changed.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, fireEvent, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {biometricSensorInitialState, DeviceDataContext} from '@/core/device-data/DeviceDataContext'
import {navigationRef} from '@/routing/navigationRef'
import {useModalSlot} from '@/overlays/modal-slot/ModalContext'
import {ModalProvider} from '@/overlays/modal-slot/ModalProvider'
import {createAppStore} from '@/store/store'
import {renderWithStore, withFlags} from '@/store/testing/renderWithStore'
import {useBiometricIntroductionModal} from './useBiometricIntroductionModal'

jest.mock('@/platform/blur', () => ({Blur: () => null}))

const Stack = createStackNavigator()
/**
 * Home is the screen that makes the offer; its two texts open and close an unrelated modal in the
 * slot, which the hook watches through isModalOpen.
 */
const Home = () => {
  useBiometricIntroductionModal()
  const {openModal, closeModal} = useModalSlot()
  return (
    <>
      <Text onPress={() => openModal({name: 'News', component: <Text>News</Text>})}>Open news</Text>
      <Text onPress={() => closeModal({overridInteractionManager: true})}>Close news</Text>
    </>
  )
}
/**
 * Real time, because the offer waits for interactions to end and the screens for their
 * transitions.
 */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)))
/**
 * Undefined while the navigator has no state yet, otherwise the number of offers on the stack.
 */
const offers = () => navigationRef.getRootState()?.routes.filter(({name}) => name === 'Modal').length

test('biometric sign-in is offered once, on Home, whatever else opens and closes', async () => {
  // Elements in route parameters are meant: the state is never stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const {store, hasReadStorage} = createAppStore()
  await hasReadStorage
  store.dispatch(withFlags({BIOMETRIC_FEATURE: true}))
  const biometricSensor = {...biometricSensorInitialState, isReady: true, isSensorAvailable: true}
  renderWithStore(
    <DeviceDataContext value={{appStateStatus: 'active', biometricSensor}}>
      <ModalProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Elsewhere" component={() => null} />
            <Stack.Screen name="Modal" component={() => null} />
          </Stack.Navigator>
        </NavigationContainer>
      </ModalProvider>
    </DeviceDataContext>,
    store,
  )
  // Home stays mounted below Elsewhere but loses focus, so an offer that was due must not open
  // over the other screen.
  act(() => navigationRef.navigate('Elsewhere'))
  await pause()
  expect(offers()).toBe(0)
  act(() => navigationRef.goBack())
  await pause()
  expect(offers()).toBe(1)

  const readNews = async () => {
    // Once the offer covers Home its texts count as hidden, and the query would miss them without
    // this option.
    fireEvent.press(screen.getByText('Open news', {includeHiddenElements: true}))
    await pause()
    fireEvent.press(screen.getByText('Close news', {includeHiddenElements: true}))
    await pause()
  }
  // The offer is still open here: closing the news must not put a second one on top of it.
  await readNews()
  expect(offers()).toBe(1)
  // Going back removes the offer without pressing a button, so nothing is remembered in storage.
  // That Home doesn't offer again after the news rests on the hook's wasOffered alone.
  act(() => navigationRef.goBack())
  await readNews()
  expect(offers()).toBe(0)
})
