import type { Day } from '../src/api/records/common'
import { seedCatalogue } from './catalogue/seed'
import { londonDay, nowOn } from './days'
import { seedAccounts } from './profile/seed'
import { seedMoney } from './seeds/money'
import type { World } from './world'

/** The ids of the seeds lie below it. */
const FIRST_NEW_ID = 100_001

interface Wishes {
  origin: string
  appUrl: string
  /** Fixes the day; else it is London's. */
  today?: Day | null
  /** How many generated ETFs and transactions to add, for measuring. */
  etfs?: number
  transactions?: number
}

/** A new platform as the seeds have it. */
export const makeWorld = ({ origin, appUrl, today = null, etfs, transactions }: Wishes): World => {
  let lastId = FIRST_NEW_ID - 1
  const world: World = {
    origin,
    appUrl,
    today,
    accounts: [],
    sessions: [],
    ...seedCatalogue({ origin, today: today ?? londonDay(Date.now()), etfs }),
    control: { rules: [], requests: [], held: new Set() },
    uploads: new Map(),
    nextId: () => {
      lastId += 1
      return lastId
    },
    now: () => (today ? nowOn(today) : new Date().toISOString()),
  }
  world.accounts = seedAccounts(world)
  seedMoney(world, transactions)
  return world
}
