import {useState} from 'react'
import {useAppSelector} from '@/store/hooks'
import {selectInteracLoadRequestById} from '@/store/interac/selectors'

/** A money request as it stands; once cancelled it leaves the store, while its screen still shows it. */
export const useShownRequest = (requestId: string) => {
  const stored = useAppSelector((state) => selectInteracLoadRequestById(state, requestId))
  const [shown, setShown] = useState(stored)
  if (stored && stored !== shown) setShown(stored)
  return stored ?? shown
}
