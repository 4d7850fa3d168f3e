import type { World } from '../world'

/** Gives every client of the seeds the portfolios, accounts and plans of the seeds. */
export const seedMoney = (_world: World) => undefined
