/** Runs what it is given one after the other, also after a failure. */
export const createTurns = () => {
  let last: Promise<unknown> = Promise.resolve()
  return <Result>(run: () => Promise<Result>) => {
    const turn = last.then(run)
    last = turn.catch(() => undefined)
    return turn
  }
}
