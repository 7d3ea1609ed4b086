import {useEffect, useEffectEvent, useState} from 'react'
import {useSetHeader} from '@/navigation/screen'

/** The header's way back, which a flow hides while it must not be left. */
export const useBackElement = () => {
  const [isShown, showBackElement] = useState(true)
  const setHeader = useEffectEvent(useSetHeader())
  useEffect(() => setHeader({showTitlePrimaryElement: isShown}), [isShown])
  return showBackElement
}
