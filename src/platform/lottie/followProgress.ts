import type {LottiePlayerProps} from './types'

/** Tells the present value and every later one. Returns the end of the subscription. */
export function followProgress(
  progress: NonNullable<LottiePlayerProps['progress']>,
  show: (progress: number) => void,
): () => void {
  if (typeof progress === 'number') {
    show(progress)
    return () => {}
  }
  show((progress as unknown as {__getValue(): number}).__getValue())
  const id = progress.addListener(({value}) => show(Number(value)))
  return () => progress.removeListener(id)
}
