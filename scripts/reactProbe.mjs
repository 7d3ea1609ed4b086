/**
 * Runs in the page before the application: looks on as React's own developer tools do, also in a release. Gives
 * the store, and which elements were drawn again since the last time one asked.
 */
export const installReactProbe = () => {
  const PERFORMED_WORK = 1
  let root
  let drawn = new Set()

  const elementOf = (fiber) => {
    for (let each = fiber; each; each = each.child)
      if (each.stateNode instanceof Element) return each.stateNode
  }
  /** Children that a commit left alone are the very same objects. */
  const collect = (fiber) => {
    const before = fiber.alternate
    if (typeof fiber.type === 'function' && fiber.flags & PERFORMED_WORK) drawn.add(elementOf(fiber))
    if (before && before.child === fiber.child) return
    for (let child = fiber.child; child; child = child.sibling) collect(child)
  }
  const find = (fiber, isWanted) => {
    for (let each = fiber; each; each = each.sibling) {
      const found = isWanted(each) ? each : find(each.child, isWanted)
      if (found) return found
    }
  }

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount: () => {},
    onCommitFiberRoot: (_, committed) => {
      root = committed
      collect(committed.current)
    },
  }
  window.reactProbe = {
    store: () => find(root.current, ({memoizedProps}) => memoizedProps?.store?.dispatch).memoizedProps.store,
    takeDrawn: () => {
      const elements = [...drawn].filter(Boolean)
      drawn = new Set()
      return elements
    },
  }
}
