import type { Collection } from '@/api'
import { backgroundColors, titleColors } from '@/components'
import type { Theme } from '@/theme'

/** The top of a collection's page has the colours of its tile; a plain one has those of the page. */
export const getCollectionColors = ({ colors, isDark }: Theme, collection?: Collection) => {
  const style = collection && collection.style in titleColors ? collection.style : 'background'
  const isPlain = style === 'background'
  const hasDarkLetters = isPlain ? !isDark : style === 'outstanding'
  return {
    surface: collection?.background_color || colors[isPlain ? 'background' : backgroundColors[style]],
    tint: colors[isPlain ? 'contentOnBackground' : titleColors[style]],
    statusBarStyle: hasDarkLetters ? ('dark' as const) : ('light' as const),
  }
}
