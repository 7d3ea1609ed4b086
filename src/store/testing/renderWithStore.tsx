import type {PropsWithChildren, ReactElement} from 'react'
import {render} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import type {Store} from 'redux'
import {i18n, startI18n} from '@/core/texts/i18nClient'
import {LanguageProvider} from '@/core/texts/LanguageProvider'
import type {ActionOf, ActionType, StoreAction} from '../actionTypes'
import type {FeatureFlags} from '../appConfig/types'
import type {Member} from '../members/types'
import {createAppStore} from '../store'

type Part<Whole> = Whole extends object ? {[Key in keyof Whole]?: Part<Whole[Key]>} : Whole
type PartialAction = {[Type in ActionType]: {type: Type} & Part<ActionOf<Type>>}[ActionType]

/** An action that a test gives only what matters there: its records may lack fields. */
export const partialAction = (action: PartialAction) => action as StoreAction

/** What a store has to hear for this member to be signed in, alone or with a family. */
export const signedInAs = (member: Partial<Member> & {memberId: string}, ...family: Partial<Member>[]) => [
  partialAction({
    type: 'MEMBERS/GET_MEMBERS_SUCCESS',
    payload: Object.fromEntries([member, ...family].map((each) => [each.memberId, each])),
  }),
  partialAction({type: 'CURRENT_USER/LOGIN_USER_SUCCESS', payload: {memberId: member.memberId}}),
]

export const withFlags = (flags: FeatureFlags) =>
  partialAction({type: 'APP_CONFIG/GET_CONFIG_SUCCESS', payload: {data: {FEATURE_FLAGS: flags}}})

/** The application's store after these actions. */
export const storeAfter = (...actions: PartialAction[]) => {
  const {store} = createAppStore()
  actions.forEach((action) => store.dispatch(partialAction(action)))
  return store
}

/** The store and the texts around whatever is tested; `renderHook` takes it as its wrapper. */
export const storeWrapper = (store: Pick<Store, 'getState' | 'subscribe' | 'dispatch'>) => {
  if (!i18n.isInitialized) startI18n()
  return ({children}: PropsWithChildren) => (
    <Provider store={store as Store}>
      <LanguageProvider i18n={i18n}>{children}</LanguageProvider>
    </Provider>
  )
}

export const renderWithStore = (element: ReactElement, store = storeAfter()) => {
  render(element, {wrapper: storeWrapper(store)})
  return store
}
