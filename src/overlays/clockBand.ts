import {useFocusEffect} from '@react-navigation/native'
import {useSyncExternalStore} from 'react'
import {theme, type ColorName} from '@/design-system/theme/theme'

/** The latest holds. */
const claims: {color: string}[] = []
const listeners = new Set<() => void>()
const tell = () => listeners.forEach((listener) => listener())

/**
 * Android's pages begin below the clock. What reaches up to it in another colour than white says so here, and seems to
 * go on behind it, as it does on an iPhone. Gives the way to take that back.
 */
export const colourClockBand = (color: string) => {
  const claim = {color}
  claims.push(claim)
  tell()
  return () => {
    claims.splice(claims.indexOf(claim), 1)
    tell()
  }
}

/** The same for a screen, while it's in front. */
export const useClockBand = (color: ColorName | undefined) =>
  useFocusEffect(() => (color ? colourClockBand(theme.colors[color]) : undefined))

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
const read = () => claims.at(-1)?.color ?? theme.colors.white

export const useClockBandColour = () => useSyncExternalStore(subscribe, read, read)
