import {useEffect} from 'react'
import type {StatusBarAnimation, StatusBarProps, StatusBarStyle} from 'react-native'

type Clock = 'dark' | 'light' | 'dark hidden' | 'light hidden'

/** Of all that stand on the page the last one holds. */
const wishes: {clock: Clock}[] = []

const show = (clock?: Clock) => {
  document.documentElement.dataset.clock = clock ?? 'dark'
}

const colourOf = (style?: StatusBarStyle | null) => (style === 'light-content' ? 'light' : 'dark')

/** A browser's page has no clock. Whoever shows a phone around it reads here how that would draw its own. */
export function SystemBar({hidden, barStyle}: StatusBarProps) {
  const clock: Clock = hidden ? `${colourOf(barStyle)} hidden` : colourOf(barStyle)
  useEffect(() => {
    const wish = {clock}
    wishes.push(wish)
    show(clock)
    return () => {
      wishes.splice(wishes.indexOf(wish), 1)
      show(wishes.at(-1)?.clock)
    }
  }, [clock])
  return null
}

SystemBar.setHidden = (isHidden: boolean, _animation?: StatusBarAnimation) =>
  show(isHidden ? 'dark hidden' : wishes.at(-1)?.clock)

SystemBar.setBarStyle = (style: StatusBarStyle, _isAnimated?: boolean) =>
  show(style === 'light-content' ? 'light' : wishes.at(-1)?.clock)
