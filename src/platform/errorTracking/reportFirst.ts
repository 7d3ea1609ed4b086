import {errorTracking} from '.'

/** For services that nobody waits for. One that is blocked fails with every call, so only its first failure is told. */
export const reportFirst = () => {
  let hasFailed = false
  return (error: unknown) => {
    if (!hasFailed) errorTracking.captureException(error)
    hasFailed = true
  }
}
