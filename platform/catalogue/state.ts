import type { Options, Story } from '../../src/api/records/content'
import type { Preset, Question } from '../../src/api/records/portfolio'
import type { CollectionGroup } from '../../src/api/records/securities'

/** What is the same for every client. */
export interface Catalogue {
  flags: Record<string, boolean>
  options: Options
  /** No trading today. */
  isHoliday: boolean
  /** The lowest app build that may still be used. */
  lowestBuild: number
  /** Growth presets first, low risk first. */
  presets: Preset[]
  collections: CollectionGroup[]
  questions: Question[]
  stories: Story[]
}
