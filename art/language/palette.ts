/** The brand's colours, each with the shade that lies under it and the light that falls on it. */
interface Hue {
  base: string
  shade: string
  light: string
}

export const ink = '#000000'
export const paper = '#ffffff'

export const hues = {
  yellow: {base: '#feda4a', shade: '#f2b90f', light: '#fff0ab'},
  blue: {base: '#13d1fb', shade: '#0aa5d6', light: '#a5f0ff'},
  green: {base: '#ccff33', shade: '#96d600', light: '#ecffb3'},
  pink: {base: '#ff007a', shade: '#c4005e', light: '#ffb3d7'},
  red: {base: '#ff5a4f', shade: '#d93329', light: '#ffb1ab'},
  purple: {base: '#8f6bff', shade: '#6a44e0', light: '#cdbdff'},
  grey: {base: '#d9d9d9', shade: '#b4b4b4', light: '#f3f3f3'},
  white: {base: '#ffffff', shade: '#e3e3e3', light: '#ffffff'},
  night: {base: '#26262b', shade: '#000000', light: '#55555e'},
} satisfies Record<string, Hue>

export type HueName = keyof typeof hues
