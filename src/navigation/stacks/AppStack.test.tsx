import {Platform, Text} from 'react-native'
import {NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {PanGestureHandler} from 'react-native-gesture-handler'
import {StepFlow, type StepProps} from '@/components/form-flow/StepFlow'
import {RequestButton} from '@/components/RequestButton'
import {useBlockingRequest} from '@/components/useBlockingRequest'
import {useConfirmedAction} from '@/components/useConfirmedAction'
import {ZuntoButton} from '@/design-system/components/ZuntoButton'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import {LONGEST_STAY} from '@/routing/longestStay'
import type {Outcome} from '@/store/requests/serverAction'
import {useServerAction} from '@/store/requests/useServerAction'
import {renderWithStore, signedInAs, storeAfter, withFlags} from '@/store/testing/renderWithStore'
import {goBack, navigate, resetToTabs} from '@/routing/navigation'
import {navigationRef} from '@/routing/navigationRef'
import type {RouteName} from '@/routing/routes'
import {AppStack} from './AppStack'
import type {StackScreens} from './StackNavigator'

// Any name asked of the registry gets a source, so no real screen is loaded. Jest lifts this call
// above the imports, and it lets the factory refer to an outer variable only if its name starts
// with mock. By then mockScreen has no value yet, which does no harm as it is read only when a
// source is called.
jest.mock('../registry/signedInScreens', () => ({
  signedIn: new Proxy({}, {get: (_, name: string) => () => mockScreen(name)}),
}))

const screens: Record<string, () => React.JSX.Element> = {}
const mockScreen = (name: string) => (screens[name] ??= () => <Text>{name}</Text>)

/**
 * Gives back the store, so that a test can change flags while the stack is shown.
 */
const show = (flags = {}) =>
  renderWithStore(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <AppStack />
    </NavigationContainer>,
    storeAfter(...signedInAs({memberId: 'm1', userType: 'Parent'}), withFlags(flags)),
  )

// @ts-expect-error the type checker misses a screen that is left out of its stack
const _lacking: StackScreens<'PendingTransactionsStack'> = {}
// @ts-expect-error and finds one that belongs to another
const _mixed: StackScreens<'PendingTransactionsStack'> = {PendingRequests: false, SendMoney: false}

/** `path`: the routes from the outermost stack to the screen. */
const open = (path: string) => {
  // Nests the routes from the inside out. "ManageCardsStack OrderPhysicalCardNavigator
  // ConfirmPhysicalCard" navigates to ManageCardsStack with {screen: OrderPhysicalCardNavigator,
  // params: {screen: ConfirmPhysicalCard}}. A single name leaves the params undefined; the
  // explicit start value keeps reduceRight from throwing on the empty rest.
  const [name, ...inner] = path.split(' ')
  const params = inner.reduceRight<object | undefined>(
    (rest, route) => ({screen: route, params: rest}),
    undefined,
  )
  act(() => navigate(name as RouteName, params as never))
}

/**
 * The order is that of this list, not of the header, so results can be compared with ['Back',
 * 'Close'].
 */
const waysOut = () => ['Back', 'Close'].filter((name) => screen.queryByRole('button', {name}))

test('a screen stands under its title and says how to leave it', () => {
  show({INTERAC_FEATURE: true})
  open('AddFundsStack AddFundsInterac')
  expect(screen.getByRole('header').props.children).toBe('Add Funds')
  expect(waysOut()).toEqual(['Back', 'Close'])
})

test.each([
  'AllowanceStack SetAllowanceAfterConfirm',
  'AllowanceStack DeleteAllowanceConfirmation',
  'InviteAChildStack InvitationSent',
  'InviteAChildStack InvitationCancelled',
  'TaskCreationStack TaskCreationAfterConfirm',
  'TaskDetails TaskDetailsAfterDeletion',
  'TriviaStack TriviaResults',
  'SendMoneyStack SendMoneyAfterConfirm',
  'AddFundsStack AddFundsInteracSuccess',
  'AddFundsStack AddFundsInteracCancel',
  'ManageCardsStack OrderPhysicalCardNavigator ConfirmPhysicalCard',
])('the header of %s leads nowhere: what came before it is done', (path) => {
  show({INTERAC_FEATURE: true})
  open(path)
  // Without this check a path that ended on another screen without buttons would pass, too.
  expect(focused()?.name).toBe(path.split(' ').at(-1))
  expect(waysOut()).toEqual([])
})

/**
 * Looks at the handlers of all stacks at once, so one that is still enabled is enough for true.
 * AppStack leaves the swipe on for SendMoneyStack; SendMoneyAfterConfirm can only give false if
 * its hold also reaches the stack around it.
 */
const canBeSwipedAway = () => screen.UNSAFE_getAllByType(PanGestureHandler).some(({props}) => props.enabled)

test.each([
  ['SendMoneyStack SendMoney', 'SendMoneyConfirm', true],
  ['SendMoneyStack SendMoney', 'SendMoneyAfterConfirm', false],
  ['AddFundsStack AddFunds', 'AddFundsSuccess', false],
  ['SettingsStack SettingScreen', 'SendMoneyToParent', false],
  ['SettingsStack SettingScreen', 'ProfileScreen', true],
  ['AllowanceStack SetAllowance', 'SetAllowanceAfterConfirm', false],
])('%s, then %s: can be swiped away: %s', (path, next, can) => {
  // Only there the stacks listen for the swipe; elsewhere the system does.
  jest.replaceProperty(Platform, 'OS', 'ios')
  show()
  open(path)
  open(next)
  expect(canBeSwipedAway()).toBe(can)
})

test('a flow is swiped away from its first page only', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const First = ({goToNextPage}: StepProps) => <Text onPress={goToNextPage}>Continue</Text>
  const steps = [
    {stepName: 'First', component: First},
    {stepName: 'Sent', component: () => <Text>Sent</Text>},
  ]
  screens.WithdrawFunds = () => <StepFlow title="Withdraw Funds" steps={steps} />
  show()
  open('SettingsStack SettingScreen')
  open('WithdrawFunds')
  expect(canBeSwipedAway()).toBe(true)
  fireEvent.press(screen.getByText('Continue'))
  await waitFor(() => expect(canBeSwipedAway()).toBe(false))
})

describe('a screen whose last button has been pressed', () => {
  const openModal = jest.fn()
  // Answers the latest save. Each run puts its own resolver here, so Save has to be pressed first;
  // before that this does nothing.
  let answer = () => {}
  const save = () => () =>
    new Promise<Outcome<void>>((end) => {
      answer = () => end({ok: true, value: undefined})
    })
  type PageProps = Partial<StepProps> & {callOff?: () => boolean; unknownEnd?: string}
  // As a step it goes on to the flow's next page; standing alone it goes back when it is done.
  const Page = ({goToNextPage = goBack, callOff, unknownEnd}: PageProps) => {
    const request = useServerAction(save)
    return (
      <RequestButton
        label="Save"
        request={{...request, callOff, unknownEnd}}
        onPress={() => void request.run()}
        onDone={goToNextPage}
      />
    )
  }
  /** The answer to its question is yes, at once. */
  const ConfirmedPage = () => {
    const confirm = useConfirmedAction()
    const ask = (onYes: () => void) => {
      onYes()
      return {name: 'Question', component: <Text>Sure?</Text>}
    }
    return <ZuntoButton label="Save" onPress={() => confirm({ask, action: save, onDone: goBack})} />
  }
  const BlockedPage = () => {
    const request = useServerAction(save)
    const button = useBlockingRequest(request, {onDone: goBack, onRefused: () => {}})
    return <ZuntoButton {...button} label="Save" onPress={() => void request.run()} />
  }
  // The asynchronous form lets promises settle between the timers, so an answer and what follows
  // from it are both carried out.
  const later = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const isOpen = () => focused()?.name === 'ProfileScreen'

  // Renders with a modal context of its own to record what people are told. The settings lie below
  // the page, so going back has somewhere to lead.
  const openPage = (page: () => React.JSX.Element) => {
    jest.replaceProperty(Platform, 'OS', 'ios')
    screens.ProfileScreen = page
    renderWithStore(
      <ModalContext value={{openModal, closeModal: () => {}, isModalOpen: false}}>
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <AppStack />
        </NavigationContainer>
      </ModalContext>,
      storeAfter(...signedInAs({memberId: 'm1', userType: 'Parent'}), withFlags({})),
    )
    open('SettingsStack SettingScreen')
    open('ProfileScreen')
  }

  beforeEach(() => {
    jest.useFakeTimers()
    openModal.mockClear()
  })
  afterEach(async () => {
    // Else a transition would seem to be under way in the next test, too.
    await later(2000)
    // Comes after the wait, which needs the fake clock. Its 2000 ms exceed the 1000 ms after which
    // StackNavigator gives up on a transition.
    jest.useRealTimers()
  })

  test.each([
    ['of its own', () => <Page />],
    [
      'of a flow',
      () => <StepFlow title="Profile" steps={[{stepName: 'Name', component: Page}]} totalSteps={2} />,
    ],
    ['with a question', () => <ConfirmedPage />],
    ['below the loader', () => <BlockedPage />],
  ])('%s stays until the answer has led on', async (_, page) => {
    openPage(page)
    await later(1000)
    // Before the press the page can be left both ways, which shows that the request is what takes
    // them away.
    expect([waysOut(), canBeSwipedAway()]).toEqual([expect.arrayContaining(['Back']), true])
    press('Save')
    await later(100)
    expect([waysOut(), canBeSwipedAway()]).toEqual([[], false])
    // Leaving by code is refused as well, not just the button and the swipe.
    act(goBack)
    expect(isOpen()).toBe(true)
  })

  test('is left by its answer, and by a session that ends', async () => {
    openPage(() => <Page />)
    press('Save')
    await later(100)
    act(answer)
    await later(1000)
    // One second after the answer the page still stays; within the next two it leaves by itself.
    act(goBack)
    expect(isOpen()).toBe(true)
    await later(2000)
    expect(isOpen()).toBe(false)

    open('ProfileScreen')
    press('Save')
    await later(100)
    // A reset gets through although the request has no answer yet, and even after LONGEST_STAY no
    // modal is opened about it.
    act(() => resetToTabs())
    expect(isOpen()).toBe(false)
    await later(LONGEST_STAY)
    expect(openModal).not.toHaveBeenCalled()
  })

  test.each([
    ['does harm when it is done again', 'It isn’t known yet whether your card has been ordered.', 1],
    ['can simply be done again', undefined, 0],
  ])('can be left after a while; what %s is told then', async (_, unknownEnd, times) => {
    openPage(() => <Page unknownEnd={unknownEnd} />)
    press('Save')
    await later(LONGEST_STAY)
    await later(100)
    expect([waysOut(), canBeSwipedAway()]).toEqual([expect.arrayContaining(['Back']), true])
    press('Back')
    await later(1000)
    expect(isOpen()).toBe(false)
    // An answer that comes after people have left must not lead back once more from the settings.
    act(answer)
    await later(5000)
    expect(focused()?.name).toBe('SettingScreen')
    // One call with the text for the first row, as Array(1).fill(text) is [text]; none for the
    // second, as Array(0) is empty.
    expect(openModal.mock.calls.map(([{component}]) => component.props.body)).toEqual(
      Array(times).fill(unknownEnd),
    )
  })

  test('is left at once while that can be called off', async () => {
    // While callOff returns false, Back is there but leaves the page open. Once it returns true,
    // the next press leaves without any wait.
    const callOff = jest.fn(() => false)
    openPage(() => <Page callOff={callOff} />)
    press('Save')
    await later(100)
    press('Back')
    expect(isOpen()).toBe(true)
    callOff.mockReturnValue(true)
    press('Back')
    expect(isOpen()).toBe(false)
  })
})

// Also puts back the platform that replaceProperty has changed.
afterEach(() => jest.restoreAllMocks())

/**
 * The innermost focused route, not the stack around it.
 */
const focused = () => navigationRef.getCurrentRoute()
const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

test.each([
  // Fresh tabs at Home, or the tabs as they were, or the screen before.
  ['SettingsStack HelpScreen', 'Close', 'ParentHome'],
  ['AddFundsStack AddFundsInterac', 'Close', 'ParentWallet'],
  ['PendingTransactionsStack PendingRequests', 'Close', 'ParentWallet'],
  ['PendingTransactionsStack PendingRequests', 'Back', 'ParentWallet'],
  ['ReferAFriendStack ReferAndEarnCash', 'Close', 'ParentWallet'],
])('over the wallet, %s: %s leads to %s', (path, button, route) => {
  show({INTERAC_FEATURE: true})
  // With the wallet open first, tabs that were kept can be told from fresh ones, which start at
  // ParentHome.
  open('ParentWalletStack')
  open(path)
  press(button)
  expect(focused()?.name).toBe(route)
})

test('ordering a card closes to the card manager, which keeps its child', () => {
  show()
  act(() => navigate('ManageCardsStack', {screen: 'ManageCards', params: {childMemberId: 'c1'}}))
  open('OrderPhysicalCardNavigator OrderPhysicalCard')
  press('Close')
  expect(focused()).toMatchObject({name: 'ManageCards', params: {childMemberId: 'c1'}})
})

test('a screen that breaks can be tried again or left', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  let isBroken = true
  screens.HelpScreen = () => {
    if (isBroken) throw new Error('The screen can’t be drawn')
    return <Text>Help is here</Text>
  }
  show()
  open('SettingsStack')
  open('HelpScreen')
  expect(screen.getByText('Uh oh!')).toBeTruthy()
  // Changing the variable draws nothing anew; it takes Try Again to render the screen a second
  // time.
  isBroken = false
  press('Try Again')
  expect(screen.getByText('Help is here')).toBeTruthy()
  press('Back')
  expect(focused()?.name).toBe('SettingScreen')
})

test('a task is opened by the name of its stack', () => {
  show()
  // Stack and screen share this name. The params are given without naming an inner screen, and
  // must still arrive there, beside the header's own.
  act(() => navigate('TaskDetails', {childMemberId: 'c1', taskPayoutId: 'p1'}))
  expect(focused()).toMatchObject({
    name: 'TaskDetails',
    params: {childMemberId: 'c1', taskPayoutId: 'p1', showHeaderTitleContent: true},
  })
})

test('without transfers funds are added by card alone, also when they go while they are shown', () => {
  const store = show({INTERAC_FEATURE: true})
  open('AddFundsStack')
  expect(focused()?.name).toBe('AddFundsLanding')
  // The landing route has the focus when the flag goes, so the stack has to move to AddFunds by
  // itself.
  act(() => void store.dispatch(withFlags({})))
  expect(focused()?.name).toBe('AddFunds')
  expect(waysOut()).toEqual([])
  act(() => navigate('AppTabNavigator'))
  // Opened again with the flag already off, the stack has to start at AddFunds.
  open('AddFundsStack')
  expect(focused()?.name).toBe('AddFunds')
})

test.each([
  ['Back', 'AddFundsStack AddFunds', 'AddFundsSuccess', 'AddFunds'],
  ['Close', 'ManageCardsStack ManageCards', 'OrderPhysicalCardNavigator', 'ManageCards'],
])('%s, tapped again while the screen slides away, leaves one screen', (name, path, next, before) => {
  show()
  open(path)
  open(next)
  // The handler is taken once, from the last match, and called twice. Looking it up again could
  // find the button of the screen below, and the second tap would no longer be on the one sliding
  // away.
  const {onPress} = screen.UNSAFE_getAllByProps({accessibilityLabel: name, disabled: false}).at(-1)!.props
  act(onPress)
  act(onPress)
  expect(focused()?.name).toBe(before)
})
