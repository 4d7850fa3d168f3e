/*
 * Derives the colour names from `LightColors`, so a palette typed `Colors` can't lack one.
 */
import type { LightColors } from './LightColors'

export type ColorName = keyof typeof LightColors

export type Colors = Record<ColorName, string>
