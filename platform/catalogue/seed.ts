import type { Security } from '../../src/api/records/securities'
import { seedCollections } from './collections'
import { seedFlags } from './flags'
import { seedOptions } from './options'
import { seedPresets } from './presets'
import { seedQuestions } from './questions'
import { seedSecurities } from './securities'
import type { Setting } from './setting'
import type { Catalogue } from './state'
import { seedStories } from './stories'

/** `etfs`: how many generated ones to add, for measuring. */
export const seedCatalogue = ({
  etfs = 0,
  ...setting
}: Setting & { etfs?: number }): { securities: Security[]; catalogue: Catalogue } => {
  const securities = seedSecurities(setting, etfs)
  return {
    securities,
    catalogue: {
      flags: seedFlags(),
      options: seedOptions(),
      isHoliday: false,
      lowestBuild: 1,
      presets: seedPresets(securities, setting),
      collections: seedCollections(setting),
      questions: seedQuestions(),
      stories: seedStories(setting),
    },
  }
}
