import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {appState, type AppStateStatus} from '@/platform/appState'
import {useStorage} from '@/store/storage/useStorage'

/**
 * While a trivia is played, remembers it whenever the application leaves the front: it may be closed there. Below its
 * results the trivia is still open, but its answers are saved.
 */
export const useKeepTriviaBookmark = (triviaId: string, triviaTitle: string) => {
  const {setValue, deleteValue, StorageType} = useStorage()
  const {isFocused} = useNavigation()
  const key = StorageType.TRIVIA_BOOKMARK

  const follow = useEffectEvent((status: AppStateStatus) => {
    if (status === 'active') deleteValue({key})
    else if (isFocused()) setValue({key, value: {triviaId, triviaTitle, date: new Date().toISOString()}})
  })
  useEffect(() => {
    follow('active')
    return appState.subscribe((status) => follow(status))
  }, [])
}
