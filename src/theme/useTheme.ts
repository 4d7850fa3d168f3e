import { useContext } from 'react'
import type { Look, Theme } from './ThemeContext'
import { DarkTheme, LightTheme, ThemeContext } from './ThemeContext'

export const useTheme = () => useContext(ThemeContext)

type Creator<Styles extends object> = (theme: Theme) => Styles

// Every instance of a component draws with the same styles, so they are built once for each look.
const built = new WeakMap<Creator<object>, Map<Theme, object>>()

const stylesOf = <Styles extends object>(creator: Creator<Styles>, theme: Theme) => {
  let looks = built.get(creator)
  if (!looks) {
    looks = new Map()
    built.set(creator, looks)
  }
  let styles = looks.get(theme) as Styles | undefined
  if (!styles) {
    styles = creator(theme)
    looks.set(theme, styles)
  }
  return styles
}

/** The named styles of a component for the current look, or for `forcedLook` whatever the client chose. */
export const useStyleSheet = <Styles extends object>(creator: Creator<Styles>, forcedLook?: Look): Styles => {
  const { theme } = useTheme()
  if (!forcedLook) return stylesOf(creator, theme)
  return stylesOf(creator, forcedLook === 'dark' ? DarkTheme : LightTheme)
}
