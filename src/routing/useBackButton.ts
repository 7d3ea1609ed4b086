import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {backButton} from '@/platform/backButton'

/** While this screen is shown, the phone's back button asks it first; true means handled. */
export const useBackButton = (goBack: () => boolean) => {
  const isFocused = useIsFocused()
  const press = useEffectEvent(goBack)
  useEffect(() => (isFocused ? backButton.subscribe(() => press()) : undefined), [isFocused])
}
