import type { Theme } from '../ThemeContext'
import { TemplateIcons } from './icons/templateIcons'
import { IconsDark, IconsLight } from './icons/themedIcons'
import type { PictureSource } from './PictureSource'
import { PictureDark, PictureLight } from './pictureSets'
import { TemplatePictures } from './templatePictures'

type Sizes = typeof TemplateIcons & typeof IconsLight
type NamesOf<Icons, Size> = Size extends keyof Icons ? keyof Icons[Size] & string : never

export type IconSize = keyof Sizes
/** The names that icons of a size have; a name need not exist at every size. */
export type IconName<Size extends IconSize = IconSize> = Size extends IconSize
  ? NamesOf<typeof TemplateIcons, Size> | NamesOf<typeof IconsLight, Size>
  : never

type PathsOf<Pictures> = {
  [Key in keyof Pictures & string]: Pictures[Key] extends PictureSource
    ? Key
    : `${Key}.${PathsOf<Pictures[Key]>}`
}[keyof Pictures & string]

/** Where a picture lies in the picture sets, such as "components.checkbox.active". */
export type PicturePath = PathsOf<typeof PictureLight> | PathsOf<typeof TemplatePictures>

const follow = (pictures: object, keys: string[]) => {
  let found: unknown = pictures
  for (const key of keys) {
    if (typeof found !== 'object' || found === null || !Object.hasOwn(found, key)) return undefined
    found = (found as Record<string, unknown>)[key]
  }
  return typeof found === 'object' && found !== null && 'drawing' in found
    ? (found as PictureSource)
    : undefined
}

/** A key of the path may stand in brackets: "navigation.tabBar.[menu].active". */
export const getPicture = (path: string, { isDark }: Theme) => {
  const keys = path.replace(/[[\]]/g, '').split('.')
  return follow(TemplatePictures, keys) ?? follow(isDark ? PictureDark : PictureLight, keys)
}

export const getIcon = (size: number, name: string, { isDark }: Theme) => {
  const keys = [String(size), name]
  return follow(TemplateIcons, keys) ?? follow(isDark ? IconsDark : IconsLight, keys)
}
