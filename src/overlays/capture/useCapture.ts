import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {CameraHandle} from '@/platform/camera'
import type {Captured, Target} from '@/platform/camera/captureScreen'
import {createJudge, type Verdict} from '@/platform/camera/judge'
import type {CaptureLayout} from './layout'

export type Progress = Exclude<Verdict, 'ready'> | 'done'

const BETWEEN_GLANCES = 200
/** So long people see that it has worked. */
const SHOWN_DONE = 600

interface Options {
  target: Target
  /** Is there as soon as the camera shows something. */
  layout?: CaptureLayout
  onEnd: (result: Captured) => void
}

/** Watches until the document lies still and sharp in its outline, and takes the picture; so does a press. */
export const useCapture = ({target, layout, onEnd}: Options) => {
  const camera = useRef<CameraHandle>(null)
  const isTaking = useRef(false)
  const [progress, setProgress] = useState<Progress>('searching')
  const [result, setResult] = useState<Captured>()

  const finish = (captured: Captured) => {
    setProgress('done')
    setResult(captured)
  }

  const end = useEffectEvent(onEnd)
  useEffect(() => {
    if (!result) return
    const timer = setTimeout(() => end(result), SHOWN_DONE)
    return () => clearTimeout(timer)
  }, [result])

  const take = async () => {
    if (!camera.current || !layout || isTaking.current) return
    isTaking.current = true
    try {
      finish({picture: await camera.current.take(layout.seen, layout.isTurned)})
    } catch {
      // The camera was busy: the next glance, or the next press, tries again.
      isTaking.current = false
    }
  }

  const glance = useEffectEvent(async (judge: ReturnType<typeof createJudge>) => {
    if (!camera.current || !layout || isTaking.current) return
    const verdict = judge(await camera.current.look(layout.seen), Date.now())
    if (isTaking.current) return
    if (verdict === 'ready') await take()
    else setProgress(verdict)
  })

  const isWatching = layout !== undefined && target !== 'licenceBack' && !result
  const outline = target === 'face' ? undefined : layout?.outlineInSeen
  const [width, height] = [outline?.width, outline?.height]
  useEffect(() => {
    if (!isWatching) return
    const judge = createJudge(width && height ? {width, height} : undefined)
    let timer: ReturnType<typeof setTimeout> | undefined
    let isOver = false
    const watch = async () => {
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
    progress,
    take: () => void take(),
    readBarcode: (barcode: string) => {
      if (!isTaking.current) finish({barcode})
      isTaking.current = true
    },
  }
}
