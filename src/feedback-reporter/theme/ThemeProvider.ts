/*
 * Shares the current theme through context; without a provider it is theme.base.
 */
import {createContext, useContext} from 'react'
import {theme, type Theme} from './theme'

const ThemeContext = createContext<Theme>(theme.base)

export const ThemeProvider = ThemeContext.Provider
export const useTheme = () => useContext(ThemeContext)
