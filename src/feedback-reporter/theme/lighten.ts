/*
 * Converts a colour to HSL and returns it as an hsl string with more lightness, capped at 100%;
 * alpha is dropped.
 */
import {processColor} from 'react-native'

/** The colour with its lightness raised by the fraction. */
export const lighten = (fraction: number, color: string) => {
  const argb = Number(processColor(color))
  const [red, green, blue] = [16, 8, 0].map((bits) => ((argb >> bits) & 255) / 255)
  const most = Math.max(red, green, blue)
  const span = most - Math.min(red, green, blue)
  const lightness = most - span / 2
  // A grey has span 0 and stops there, which spares white a division of 0 by 0.
  const saturation = span && span / (1 - Math.abs(2 * lightness - 1))
  const hue =
    span &&
    (most === red
      ? (green - blue) / span
      : most === green
        ? 2 + (blue - red) / span
        : 4 + (red - green) / span)
  const percent = (part: number) => `${Math.min(part, 1) * 100}%`
  // '#FEF2C2' raised by 0.05 gives about hsl(48, 96.8%, 92.8%), up from a lightness of 87.8%.
  // Adding 360 turns a negative hue positive.
  return `hsl(${(hue * 60 + 360) % 360}, ${percent(saturation)}, ${percent(lightness + fraction)})`
}
