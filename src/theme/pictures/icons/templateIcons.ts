import { lazily } from '../lazily'
import { icons16 } from './icons16'
import { icons24 } from './icons24'
import { icons32, icons48, icons64, icons80, icons104 } from './iconsLarge'

/** Icons of one colour, which the caller gives as a tint. */
export const TemplateIcons = lazily({
  16: () => icons16,
  24: () => icons24,
  32: () => icons32,
  48: () => icons48,
  64: () => icons64,
  80: () => icons80,
  104: () => icons104,
})
