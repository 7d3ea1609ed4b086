interface Choice {
  names: readonly string[]
  place: number
  goTo: (place: number) => void
}

const KEYS: Partial<Record<string, number>> = {ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1}

/** For the one chosen of several: a screen reader says which, and its gestures and arrow keys choose another. */
export const useAdjustable = ({names, place, goTo}: Choice) => {
  const step = (way: number) => {
    if (place + way in names) goTo(place + way)
  }
  // Only a browser has them, and React Native's types don't know it.
  const keys: object = {
    onKeyDown: (event: KeyboardEvent) => {
      const way = KEYS[event.key]
      if (!way) return
      event.preventDefault()
      step(way)
    },
  }
  return {
    accessibilityRole: 'adjustable',
    accessibilityLabel: `${names[place]}, ${place + 1} of ${names.length}`,
    'aria-valuemin': 1,
    'aria-valuemax': names.length,
    'aria-valuenow': place + 1,
    // What is said at a change.
    'aria-valuetext': names[place],
    accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
    onAccessibilityAction: ({nativeEvent}: {nativeEvent: {actionName: string}}) =>
      step(nativeEvent.actionName === 'increment' ? 1 : -1),
    ...keys,
  } as const
}
