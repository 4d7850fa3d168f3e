import type { Theme } from '../ThemeContext'
import { DarkTheme, LightTheme } from '../ThemeContext'
import { components } from './components'
import { IconsLight } from './icons/themedIcons'
import { lazily } from './lazily'
import { navigation } from './navigation'

const pictures = (theme: Theme) =>
  lazily({
    components: () => components(theme),
    navigation: () => navigation(theme),
  })

export const PictureLight = pictures(LightTheme)
export const PictureDark = pictures(DarkTheme)

/** The light pictures with their icons, for drawings that the caller tints. */
export const Images = lazily({
  components: () => PictureLight.components,
  navigation: () => PictureLight.navigation,
  icons: () => IconsLight,
})
