/*
 * Answers the store lookup with a single app, version 1.0.0, whose release date is counted back
 * from the world's today, so its age stays the same whenever the lookup runs.
 */
import { z } from 'zod'
import { Time } from '../../src/api/records/common'
import { addDays, londonTime, todayOf } from '../days'
import type { Call } from '../http'
import { OUTSIDE_API, route } from '../http'

const DAYS_SINCE_RELEASE = 30

const findApp = ({ world }: Call) => ({
  results: [
    {
      version: '1.0.0',
      currentVersionReleaseDate: londonTime(addDays(todayOf(world), -DAYS_SINCE_RELEASE), '09:00'),
    },
  ],
})

export const appStoreRoutes = [
  route('GET', '/store/lookup', findApp, {
    ...OUTSIDE_API,
    answer: z.object({
      results: z.array(z.object({ version: z.string(), currentVersionReleaseDate: Time })),
    }),
  }),
]
