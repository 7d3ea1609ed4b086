/*
 * Tests the two e-mail hooks against a mocked user service, with a fake modal slot that records
 * what is opened. The cases cover each kind of answer, a page that has been left, and an answer
 * that arrives after the address has changed.
 */
import {act, renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {ModalContext} from '@/overlays/modal-slot/ModalContext'
import {PageContext} from '@/routing/screen'
import {resendUserActivationEmail, validateUsersEmailExists} from '@/store/members/userService'
import {useEmailTakenValidation} from './useEmailTakenValidation'
import {useResendActivationEmail} from './useResendActivationEmail'

jest.mock('@/store/members/userService', () => ({
  resendUserActivationEmail: jest.fn(),
  validateUsersEmailExists: jest.fn(),
}))

const openModal = jest.fn()
const wrapper = ({children}: {children: ReactNode}) => (
  <ModalContext.Provider value={{openModal, closeModal: jest.fn(), isModalOpen: false}}>
    {children}
  </ModalContext.Provider>
)
/**
 * Gives the names in the order of opening, for all calls since the last reset.
 */
const openedModals = () => openModal.mock.calls.map(([{name}]) => name)

// The mock is shared by the whole file, so without the reset a test would also count the modals of
// those before it.
afterEach(() => openModal.mockReset())

// The service can resolve to false without failing; that opens no modal at all, unlike a
// rejection.
test.each([
  ['sent', () => Promise.resolve(true), ['Email sent']],
  ['answered otherwise', () => Promise.resolve(false), []],
  ['refused', () => Promise.reject(new Error('offline')), ['Uh oh!']],
])('an activation e-mail that was %s', async (_, answer, modals) => {
  jest.mocked(resendUserActivationEmail).mockImplementation(answer)
  const {result} = renderHook(() => useResendActivationEmail('a@b.c'), {wrapper})
  await act(() => result.current())
  expect(openedModals()).toEqual(modals)
})

// The expected modals belong to the whole run of three answers: taken, failed, then free, which
// opens none.
test.each([
  [false, ['Email in use', 'Uh oh!']],
  [true, []],
])('a taken e-mail is told unless the caller does it (silent: %p)', async (isSilent, modals) => {
  const {result} = renderHook(() => useEmailTakenValidation('a@b.c', isSilent), {wrapper})
  const check = async (answer: Promise<boolean>) => {
    jest.mocked(validateUsersEmailExists).mockReturnValue(answer)
    await act(() => result.current.handleEmailValidation())
    return result.current
  }
  expect(await check(Promise.resolve(true))).toMatchObject({isLoading: false, isEmailTaken: true})
  // A failed request leaves the earlier finding alone, so the address still counts as taken.
  expect(await check(Promise.reject(new Error('offline')))).toMatchObject({
    isLoading: false,
    isEmailTaken: true,
  })
  // Only a definite "not taken" for the same address clears the finding.
  expect(await check(Promise.resolve(false))).toMatchObject({isLoading: false, isEmailTaken: false})
  expect(openedModals()).toEqual(modals)
})

// With the page context at false, both hooks still send their requests but open nothing.
test('whoever has left the page reads neither there nor elsewhere what was asked on it', async () => {
  const left = ({children}: {children: ReactNode}) => (
    <PageContext value={false}>{wrapper({children})}</PageContext>
  )
  const {result} = renderHook(
    () => ({resend: useResendActivationEmail('a@b.c'), ...useEmailTakenValidation('a@b.c')}),
    {wrapper: left},
  )
  // Both answers would open a modal on a page that is still shown, so the empty list below is due
  // to the page alone.
  jest.mocked(resendUserActivationEmail).mockResolvedValue(true)
  jest.mocked(validateUsersEmailExists).mockResolvedValue(true)
  await act(() => Promise.all([result.current.resend(), result.current.handleEmailValidation()]))
  expect(openedModals()).toEqual([])
})

test('an answer about an address that has been changed meanwhile lets nobody pass', async () => {
  const {result, rerender} = renderHook(({email}: {email: string}) => useEmailTakenValidation(email, true), {
    wrapper,
    initialProps: {email: 'free@b.c'},
  })
  // The promise's executor replaces this as soon as the mock is set up; calling it later settles
  // the first request.
  let tellLate = (_isTaken: boolean) => {}
  jest
    .mocked(validateUsersEmailExists)
    .mockReturnValueOnce(new Promise((answer) => (tellLate = answer)))
    .mockResolvedValueOnce(true)
  // Not awaited, because this request stays open until `tellLate` is called.
  act(() => void result.current.handleEmailValidation())
  rerender({email: 'taken@b.c'})
  await act(() => result.current.handleEmailValidation())
  // The first address is reported free only now, after the second was found taken. The hook drops
  // this status because the address last asked about is a different one.
  await act(async () => tellLate(false))
  expect(result.current).toMatchObject({status: 'failed', isEmailTaken: true})

  jest.mocked(validateUsersEmailExists).mockResolvedValue(false)
  await act(() => result.current.handleEmailValidation())
  expect(result.current).toMatchObject({status: 'succeeded', isFailed: false})
  // No new request goes out here: the success belonged to the previous address, so it turns into a
  // failure as soon as the address differs.
  rerender({email: 'other@b.c'})
  expect(result.current).toMatchObject({status: 'failed', isFailed: true})
})
