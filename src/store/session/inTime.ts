import {captureException} from '@/core/tracking/breadcrumbs'

/** Fails when nothing has been heard for so long. What comes later reaches nobody. */
export const inTime = <Value>(answer: Promise<Value>, longest: number, complaint: string) => {
  let timer: ReturnType<typeof setTimeout>
  const silence = new Promise<never>((_, reject) => {
    const failure = new Error(complaint)
    timer = setTimeout(() => reject(failure), longest)
  })
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer))
}

/** For what people can go on without. */
export const orNothing = async <Value>(read: () => Promise<Value>, longest: number, complaint: string) => {
  try {
    return await inTime(read(), longest, complaint)
  } catch (failure) {
    captureException(failure)
    return null
  }
}
