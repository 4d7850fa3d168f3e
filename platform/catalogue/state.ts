import type { CollectionGroup, Options, Preset, Question, Story } from '../../src/api/records'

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
