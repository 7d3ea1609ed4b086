import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {CameraHandle} from '@/platform/camera'
import type {Captured, Target} from '@/platform/camera/captureScreen'
import {createJudge, type Verdict} from '@/platform/camera/judge'
import type {CaptureLayout} from './layout'

export type CaptureProgress = Exclude<Verdict, 'ready'> | 'done'

const BETWEEN_GLANCES = 200
/** Whoever presses the button with an unsteady hand gets a picture all the same. */
const PATIENCE = 1500
/** So long people see that it has worked. */
const SHOWN_DONE = 600
/** A scratched bar code may never be read. After so long the picture will do, and the check says what else there is. */
const LONGEST_READING = 15_000

interface Options {
  target: Target
  /** Is there as soon as the camera shows something. */
  layout?: CaptureLayout
  onEnd: (result: Captured) => void
}

/** Watches until the document lies still and sharp in its outline, and takes the picture; so does a press. */
export const useCapture = ({target, layout, onEnd}: Options) => {
  const camera = useRef<CameraHandle>(null)
  const pressedAt = useRef<number | undefined>(undefined)
  const [progress, setProgress] = useState<CaptureProgress>('searching')
  const [result, setResult] = useState<Captured>()

  const end = useEffectEvent(onEnd)
  useEffect(() => {
    if (!result) return
    const timer = setTimeout(() => end(result), SHOWN_DONE)
    return () => clearTimeout(timer)
  }, [result])

  const glance = useEffectEvent(async (judge: ReturnType<typeof createJudge>) => {
    const isPressed = pressedAt.current !== undefined
    if (!camera.current || !layout || (target === 'licenceBack' && !isPressed)) return
    const seen = await camera.current.look(layout.seen)
    const now = Date.now()
    const verdict = judge(seen, now, isPressed)
    if (verdict === 'ready' || now - (pressedAt.current ?? now) > PATIENCE) {
      const picture = await camera.current.take(layout.seen, layout.isTurned)
      setResult((before) => before ?? {picture})
    } else setProgress(isPressed ? 'holdStill' : verdict)
  })

  const isShown = layout !== undefined
  const [isByHand, setByHand] = useState(target !== 'licenceBack')
  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(() => setByHand(true), LONGEST_READING)
    return () => clearTimeout(timer)
  }, [isShown])

  const isWatching = isShown && !result
  const outline = target === 'face' ? undefined : layout?.outlineInSeen
  const [width, height] = [outline?.width, outline?.height]
  useEffect(() => {
    if (!isWatching) return
    const judge = createJudge(width && height ? {width, height} : undefined)
    let timer: ReturnType<typeof setTimeout> | undefined
    let isOver = false
    const watch = async () => {
      // A camera that is busy is asked again.
      await glance(judge).catch(() => {})
      if (!isOver) timer = setTimeout(watch, BETWEEN_GLANCES)
    }
    void watch()
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [isWatching, width, height])

  return {
    camera,
    progress: result ? 'done' : progress,
    /** Whether there is anything to press. */
    isByHand,
    press: () => {
      pressedAt.current ??= Date.now()
      setProgress('holdStill')
    },
    /** The same code is read again and again. */
    readBarcode: (barcode: string) => setResult((before) => before ?? {barcode}),
  } as const
}
