import {AccessibilityInfo, type View} from 'react-native'

/** Moves a screen reader to the view, or to the title in it. */
export const moveFocusInto = (view: View | null, title?: View | null) => {
  const target = title ?? view
  if (target) AccessibilityInfo.sendAccessibilityEvent(target, 'focus')
}

export const recoverFocus = moveFocusInto

/** A phone does this itself. */
export const returnFocus = () => {}

/** A phone does this itself. */
export const followPage = (_page?: View | null) => {}

/** A phone's keyboard has no focus of its own to move. */
export const followFocusOut = (_view: View | null, _onLeave: () => void) => () => {}
