import {useEffect, useEffectEvent} from 'react'
import {appState, type AppStateStatus} from '@/platform/appState'
import {useStorage} from '@/store/storage/useStorage'

/** While a trivia is open, remembers it whenever the application leaves the front: it may be closed there. */
export const useKeepTriviaBookmark = (triviaId: string, triviaTitle: string) => {
  const {setValue, deleteValue, StorageType} = useStorage()
  const key = StorageType.TRIVIA_BOOKMARK

  const follow = useEffectEvent((status: AppStateStatus) => {
    if (status === 'active') deleteValue({key})
    else setValue({key, value: {triviaId, triviaTitle, date: new Date().toISOString()}})
  })
  useEffect(() => {
    follow('active')
    return appState.subscribe((status) => follow(status))
  }, [])
}
