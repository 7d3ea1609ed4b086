import {useHasLasted} from '@/core/hooks/useHasLasted'
import {useLoaderWhile} from './useLoaderWhile'

export const LONGEST_READING = 8000

/**
 * Covers the application while something is only read, which holds nobody: the header's ways out lie below the loader,
 * and an iPhone has no others. After a while the page shows what it has.
 */
export const useReadingLoader = (isReading: boolean) => {
  const isLong = useHasLasted(isReading, LONGEST_READING)
  useLoaderWhile(isReading && !isLong)
}
