import {useState, type PropsWithChildren} from 'react'
import {LoaderOverlay} from './LoaderOverlay'
import {ZLoaderContext} from './ZLoaderContext'

type Phase = 'hidden' | 'shown' | 'hiding'

/**
 * The one blocking loader: a single flag, without a counter; whoever turns it off first hides it.
 * A hide that has begun is always finished; a loader wanted again meanwhile comes back after it.
 */
export const ZLoaderProvider = ({children}: PropsWithChildren) => {
  const [isLoaderShowing, setIsLoading] = useState(false)
  const [phase, setPhase] = useState<Phase>('hidden')
  if (isLoaderShowing && phase === 'hidden') setPhase('shown')
  if (!isLoaderShowing && phase === 'shown') setPhase('hiding')

  return (
    <ZLoaderContext value={{setIsLoading, isLoaderShowing}}>
      {children}
      {phase !== 'hidden' && (
        <LoaderOverlay isHiding={phase === 'hiding'} onHidden={() => setPhase('hidden')} />
      )}
    </ZLoaderContext>
  )
}
