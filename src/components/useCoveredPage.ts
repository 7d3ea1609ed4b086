import {useLoaderWhile} from '@/overlays/loader/useLoaderWhile'
import {useStay, type Waiting} from './useStay'

/**
 * Covers a page and keeps people there while a change is under way. The loader leaves room for the way back while the
 * change can still be called off, and doesn't stay without end.
 */
export const useCoveredPage = (change: Waiting) => {
  const {isHeld, letGo} = useStay(change)
  useLoaderWhile(isHeld && !change.callOff)
  return letGo
}
