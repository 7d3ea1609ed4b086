/** The first call runs at once; those that follow within the window become one, with the latest argument. */
export const throttle = <T>(run: (argument: T) => void, window: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let latest: {argument: T} | undefined

  const endWindow = () => {
    timer = undefined
    if (latest) call(latest.argument)
  }
  const call = (argument: T) => {
    latest = undefined
    timer = setTimeout(endWindow, window)
    run(argument)
  }
  return (argument: T) => {
    if (timer) latest = {argument}
    else call(argument)
  }
}
