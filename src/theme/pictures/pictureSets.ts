/*
 * Gathers the picture groups into one lazy set for each look. Images draws nothing itself: its
 * getters read PictureLight and IconsLight, so a group read through either name is made once and
 * is the same object.
 */
import type { Theme } from '../ThemeContext'
import { DarkTheme, LightTheme } from '../ThemeContext'
import { components } from './components'
import { IconsLight } from './icons/themedIcons'
import { lazily } from './lazily'
import { logo } from './logo'
import { navigation } from './navigation'
import { screens } from './screens'

const pictures = (theme: Theme) =>
  lazily({
    components: () => components(theme),
    logo: () => logo(theme),
    navigation: () => navigation(theme),
    screens: () => screens(theme),
  })

export const PictureLight = pictures(LightTheme)
export const PictureDark = pictures(DarkTheme)

/** The light pictures with their icons, for drawings that the caller tints. */
export const Images = lazily({
  components: () => PictureLight.components,
  logo: () => PictureLight.logo,
  navigation: () => PictureLight.navigation,
  screens: () => PictureLight.screens,
  icons: () => IconsLight,
})
