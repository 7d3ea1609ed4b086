import {useAppSelector} from '../hooks'
import {useLoadOnOpen} from '../requests/useLoadOnOpen'
import {getMembers} from './actions'
import {isFamilyKnown} from './selectors'

/** The family comes with the sign-in; who shows it asks for it when that answer was lost. */
export const useFamily = () =>
  useLoadOnOpen(useAppSelector(isFamilyKnown) ? '' : 'family', () => getMembers())
