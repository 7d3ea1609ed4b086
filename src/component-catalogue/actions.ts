type Listener = (action: string) => void

const listeners = new Set<Listener>()

/** Says what a component has told its owner: on the console, and beside the story for phones, which have none. */
export const reportAction = (name: string, value: unknown) => {
  console.log(name, value)
  for (const tell of listeners) tell(`${name}: ${JSON.stringify(value)}`)
}

export const onAction = (listener: Listener) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
