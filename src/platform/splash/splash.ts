/*
 * Keeps the splash cover's state outside React, so that code without a component can change it.
 * `hide` fades first and then takes the cover away; `show` puts it up first and then fades it in.
 */
import {Animated, Platform} from 'react-native'
import type {Splash} from './types'

const FADE = 250

export const splashOpacity = new Animated.Value(1)

let isCovering = true
const listeners = new Set<() => void>()

function setCovering(covering: boolean): void {
  isCovering = covering
  listeners.forEach((listener) => listener())
}

/** For the view: whether it stands over the application, be it half faded. */
export const covering = {
  get: () => isCovering,
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}

function fadeTo(toValue: number, duration = FADE): Promise<boolean> {
  return new Promise((resolve) => {
    // Without a subscriber no cover is mounted that could fade, so the value is set at once and
    // the promise still completes.
    if (listeners.size === 0) {
      splashOpacity.setValue(toValue)
      resolve(true)
      return
    }
    Animated.timing(splashOpacity, {toValue, duration, useNativeDriver: Platform.OS !== 'web'}).start(
      ({finished}) => resolve(finished),
    )
  })
}

export const splash: Splash = {
  async hide(duration) {
    // A fade that another one cuts short reports false, so a `show` during `hide` keeps its cover.
    if (await fadeTo(0, duration)) setCovering(false)
  },
  async show() {
    setCovering(true)
    await fadeTo(1)
  },
}
