import {useState} from 'react'
import {useAppSelector} from '../hooks'
import type {RootState} from '../types'
import {useLoadOnOpen, type Load} from './useLoadOnOpen'

/** For what the sign-in brings: asks for it again, and insists, when an answer was lost. */
export const useLoadIfLost = (isLost: (state: RootState) => boolean, load: Load) => {
  const [wasLost] = useState(useAppSelector(isLost))
  return useLoadOnOpen(wasLost ? 'lost' : '', load, {insists: true})
}
