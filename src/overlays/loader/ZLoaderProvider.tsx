import {useEffect, useRef, useState, type PropsWithChildren} from 'react'
import {Animated} from 'react-native'
import {componentAnimations} from './componentAnimations'
import {LoaderOverlay} from './LoaderOverlay'
import {ZLoaderContext} from './ZLoaderContext'

/** The one blocking loader: a single flag, without a counter; whoever turns it off first hides it. */
export const ZLoaderProvider = ({children}: PropsWithChildren) => {
  const [isLoaderShowing, setIsLoading] = useState(false)
  const [isMounted, setIsMounted] = useState(false)
  const [slide] = useState(() => new Animated.Value(0))
  const [progress] = useState(() => new Animated.Value(0))
  const isHiding = useRef(false)

  useEffect(() => {
    if (isLoaderShowing && !isMounted) {
      setIsMounted(true)
      componentAnimations.animateIn(slide, progress)
    }
    // A hide that has begun is always finished; a loader wanted again meanwhile comes back after it.
    if (!isLoaderShowing && isMounted && !isHiding.current) {
      isHiding.current = true
      componentAnimations.animateOut(slide, () => {
        isHiding.current = false
        progress.stopAnimation()
        setIsMounted(false)
      })
    }
  }, [isLoaderShowing, isMounted, slide, progress])

  return (
    <ZLoaderContext value={{setIsLoading, isLoaderShowing}}>
      {children}
      {isMounted && <LoaderOverlay slide={slide} progress={progress} />}
    </ZLoaderContext>
  )
}
