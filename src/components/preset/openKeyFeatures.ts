import type { Preset } from '@/api'
import { links } from '@/device'

/** Not every preset has the document. */
export const openKeyFeatures = (preset: Preset | null | undefined) => {
  if (preset?.kiid) links.openURL(preset.kiid)
}
