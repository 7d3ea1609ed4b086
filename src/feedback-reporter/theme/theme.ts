/*
 * Holds the palettes and picks one from a setting. palette joins the colours that are the same
 * everywhere with a palette's own, and derives the bar style from the blur type. Components name a
 * ColorRole and look it up in the theme's colors, so a new role needs a value in EVERYWHERE or in
 * each palette. chooseTheme resolves a name, a finished theme or a function over the palettes.
 */
import {textVariants} from './textVariants'

const EVERYWHERE = {
  brandSuccess: '#2A7F4F',
  incomingMessagebg: '#FFDBC1',
  incomingMessageColor: '#000000',
  outgoingMessagebg: '#E0EEDE',
  outgoingMessageColor: '#000000',
  maleColor: '#328EB9',
  femaleColor: '#F490A7',
  transparent: 'transparent',
}

interface OwnColors {
  /** Surfaces. */
  brandPrimary: string
  /** Texts, lines and whatever else stands on a surface. */
  brandSecondary: string
  /**
   * The same as brandSecondary except in the dark palette.
   */
  brandMuted: string
  /**
   * Alert uses it as the background and writes on it in brandPrimary, so the two need contrast.
   */
  brandDanger: string
  otherColor: string
}

export type ColorRole = keyof OwnColors | keyof typeof EVERYWHERE

export interface Theme {
  textVariants: typeof textVariants
  colors: Record<ColorRole, string> & {
    blurType: 'light' | 'dark'
    barStyle: 'light-content' | 'dark-content'
    /** Fractions for `lighten`. */
    lightenLevels: {lvl1: number; lvl2: number; lvl3: number}
  }
}

/**
 * 'dark-content' means dark bar text, hence the crossing: a light blur takes 'dark-content' and a
 * dark one 'light-content'. lvl1 is 0, which leaves the lightness as it is.
 */
const palette = (blurType: 'light' | 'dark', lvl2: number, lvl3: number, colors: OwnColors): Theme => ({
  textVariants,
  colors: {
    ...EVERYWHERE,
    ...colors,
    blurType,
    barStyle: blurType === 'light' ? 'dark-content' : 'light-content',
    lightenLevels: {lvl1: 0, lvl2, lvl3},
  },
})

export const theme = {
  base: palette('light', 0.05, 0.08, {
    brandPrimary: '#FEF2C2',
    brandSecondary: '#373700',
    brandMuted: '#373700',
    brandDanger: '#B21F2D',
    otherColor: '#6b747d',
  }),
  dark: palette('dark', 0.1, 0.15, {
    brandPrimary: '#283349',
    brandSecondary: '#ffffff',
    brandMuted: '#b4b4b4',
    brandDanger: '#f3b6bd',
    otherColor: '#ccc',
  }),
  grape: palette('light', 0.05, 0.07, {
    brandPrimary: '#DFD0F5',
    brandSecondary: '#1c0046',
    brandMuted: '#1c0046',
    brandDanger: '#63111a',
    otherColor: '#6b747d',
  }),
  crystal: palette('light', 0.05, 0.07, {
    brandPrimary: '#ABCCCF',
    brandSecondary: '#002428',
    brandMuted: '#002428',
    brandDanger: '#63111a',
    otherColor: '#6b747d',
  }),
  navyBlue: palette('dark', 0.1, 0.2, {
    brandPrimary: '#001f3f',
    brandSecondary: '#ffffff',
    brandMuted: '#ffffff',
    brandDanger: '#f3b6bd',
    otherColor: '#6b747d',
  }),
  teaGreen: palette('light', 0.05, 0.07, {
    brandPrimary: '#D4EAD3',
    brandSecondary: '#024100',
    brandMuted: '#024100',
    brandDanger: '#B21F2D',
    otherColor: '#6b747d',
  }),
  champagne: palette('light', 0.05, 0.07, {
    brandPrimary: '#F4DEC2',
    brandSecondary: '#4e2c00',
    brandMuted: '#4e2c00',
    brandDanger: '#B21F2D',
    otherColor: '#6b747d',
  }),
  pastelGray: palette('light', 0.05, 0.07, {
    brandPrimary: '#CDD1C0',
    brandSecondary: '#1e2800',
    brandMuted: '#1e2800',
    brandDanger: '#63111a',
    otherColor: '#6b747d',
  }),
}

/** A palette's name, a theme of one's own, or one that is made from the palettes when it is needed. */
export type ThemeSetting = keyof typeof theme | Theme | ((palettes: typeof theme) => Theme)

/**
 * No setting means 'base', and a name that isn't among the palettes falls back to it too. A
 * function is called with all the palettes, so one that returns palettes.grape gives grape.
 */
export const chooseTheme = (setting: ThemeSetting = 'base') => {
  if (typeof setting === 'function') return setting(theme)
  return typeof setting === 'string' ? (theme[setting] ?? theme.base) : setting
}
