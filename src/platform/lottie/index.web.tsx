import type {AnimationItem} from 'lottie-web'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {View} from 'react-native'
import {followProgress} from './followProgress'
import type {LottiePlayerProps} from './types'
import {useDocument} from './useDocument'

export type {LottieSource, LottiePlayerProps} from './types'

/** The engine comes with the build: nothing is fetched from elsewhere. */
const loadEngine = async () => (await import('lottie-web/build/player/lottie_light')).default

/** Fetches the engine ahead: without a connection nothing could be played later. */
export const prepareLottie = () => void loadEngine().catch(() => {})

export function LottiePlayer({
  source,
  progress,
  autoPlay = false,
  loop = true,
  speed = 1,
  style,
  onFinish,
  accessibilityLabel,
}: LottiePlayerProps) {
  const document = useDocument(source)
  const place = useRef<View>(null)
  const [animation, setAnimation] = useState<AnimationItem>()
  const isDriven = progress !== undefined
  const finish = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    if (!document) return
    let isGone = false
    let loaded: AnimationItem | undefined
    const play = (engine: Awaited<ReturnType<typeof loadEngine>>) => {
      if (isGone) return
      loaded = engine.loadAnimation({
        container: place.current as unknown as HTMLElement,
        renderer: 'svg',
        // The player writes into its document, which other players share.
        animationData: structuredClone(document),
        autoplay: autoPlay && !isDriven,
        loop: loop && !isDriven,
      })
      loaded.addEventListener('complete', () => finish())
      setAnimation(loaded)
    }
    // An animation is an ornament: where it can't be fetched, its place stays empty.
    loadEngine().then(play, () => {})
    return () => {
      isGone = true
      loaded?.destroy()
      setAnimation(undefined)
    }
  }, [document, autoPlay, loop, isDriven])

  useEffect(() => animation?.setSpeed(speed), [animation, speed])

  useEffect(() => {
    if (!animation || progress === undefined) return
    return followProgress(progress, (at) =>
      animation.goToAndStop(at * Math.max(animation.totalFrames - 1, 0), true),
    )
  }, [animation, progress])

  return (
    <View
      ref={place}
      style={style}
      role={accessibilityLabel ? 'img' : undefined}
      aria-hidden={!accessibilityLabel}
      aria-label={accessibilityLabel}
    />
  )
}
