import type { Collection } from '@/api'
import type { ColorName, Theme } from '@/theme'

type Table = Record<Collection['style'], ColorName> & Partial<Record<string, ColorName>>

export const backgroundColors: Table = {
  background: 'cardBackground',
  primary: 'primary',
  accent: 'accentSurfaceDefault',
  outstanding: 'outstandingDefault',
}

export const titleColors: Table = {
  background: 'contentOnBackgroundPrimary',
  primary: 'contentOnColorWhite',
  accent: 'contentOnColorWhite',
  outstanding: 'contentOnColorBlack',
}

/** A collection's own colour replaces the surface only. The platform may name a style that the app doesn't know. */
export const getContentColors = ({ colors }: Theme, contentStyle: string, ownColor?: string) => ({
  surface: ownColor || colors[backgroundColors[contentStyle] ?? 'cardBackground'],
  text: colors[titleColors[contentStyle] ?? 'contentOnBackground'],
})
