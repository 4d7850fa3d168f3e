import { z } from 'zod'
import { Decimal, Id } from '../../src/api/records/common'
import { OnboardingText, Options } from '../../src/api/records/content'
import { findSecurity } from '../find'
import type { Call } from '../http'
import { route } from '../http'
import { linesOf } from './presets'

/** Flags that a test has set for the client who asks win over everybody's. */
const getFeatures = ({ world, visitor }: Call) => ({
  ...world.catalogue.flags,
  ...visitor?.profile.overrides.flags,
})

const TEXTS = [
  { title: 'Tell us about yourself', text: 'We ask a few questions to know who we look after.' },
  { title: 'Fund your portfolio', text: 'Pay in from your own bank account, once or every month.' },
  { title: 'We invest it', text: 'Your money buys funds that hold thousands of companies.' },
]

/** What the funds of a preset pay out in a year, in percent of the whole. */
const getIncomeYields = ({ world }: Call) =>
  world.catalogue.presets.map((preset) => ({
    preset: preset.id,
    yield: linesOf(preset)
      .reduce((total, { security_id, amount }) => {
        const security = findSecurity(world, security_id)
        return total + (amount * Number(security?.estimated_yield ?? 0)) / 100
      }, 0)
      .toFixed(2),
  }))

export const dictionaryRoutes = [
  route('GET', '/features/', getFeatures, { open: true, answer: z.record(z.string(), z.boolean()) }),
  route('GET', '/dicts/options/', ({ world }) => world.catalogue.options, { open: true, answer: Options }),
  route('GET', '/dicts/pages/onboarding_texts/', () => TEXTS, {
    open: true,
    answer: z.array(OnboardingText),
  }),
  route('GET', '/portfolio/income_yields/', getIncomeYields, {
    open: true,
    answer: z.array(z.object({ preset: Id, yield: Decimal })),
  }),
  route('GET', '/app-versions/android/', ({ world }) => world.catalogue.lowestBuild, {
    open: true,
    answer: z.number(),
  }),
]
