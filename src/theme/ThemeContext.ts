/*
 * Defines the two themes and the context that hands components the current one, with a function
 * that takes the client's choice.
 */
import { createContext } from 'react'
import type { Colors } from './colors/Colors'
import { DarkColors } from './colors/DarkColors'
import { LightColors } from './colors/LightColors'

export type Look = 'light' | 'dark'

/** What the client chose; "system" follows the device. */
export type ThemeChoice = Look | 'system'

export type Theme = { isDark: boolean; colors: Colors }

type ThemeContextValue = { theme: Theme; setTheme: (choice: ThemeChoice) => void }

export const LightTheme: Theme = { isDark: false, colors: LightColors }
export const DarkTheme: Theme = { isDark: true, colors: DarkColors }

/**
 * Without a provider above it, a component gets the light theme, and `setTheme` does nothing.
 */
export const ThemeContext = createContext<ThemeContextValue>({ theme: LightTheme, setTheme: () => {} })
