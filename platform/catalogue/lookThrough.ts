import type { Id } from '../../src/api/records/common'
import type { Breakdown, Security, Slice } from '../../src/api/records/securities'
import type { Units } from '../money/amount'
import { allToPence, money, writeWeight } from '../money/amount'
import type { World } from '../world'
import type { SliceType } from './equities'
import { colorOf, contentsOf, equityOf, regionName, sectorName } from './equities'

/** Shares of the whole, in percent. */
export interface Weights {
  actual: number
  target: number
  /** The saved target, beside a draft's. */
  current: number
}

export interface Part extends Weights {
  security: Security
  portfolioId?: Id
}

/** What is looked through: a portfolio, the account, a fund, a preset or a draft. */
export interface Subject {
  total: Units
  parts: Part[]
  cash: Weights
  /** Whether there are target weights to show. */
  hasTargets: boolean
  /** Whether a draft is compared with what is saved. */
  hasCurrent: boolean
}

const NOTHING: Weights = { actual: 0, target: 0, current: 0 }

export const sumOf = (parts: Weights[]): Weights =>
  parts.reduce(
    (total, { actual, target, current }) => ({
      actual: total.actual + actual,
      target: total.target + target,
      current: total.current + current,
    }),
    NOTHING,
  )

export const writeWeights = ({ hasTargets, hasCurrent }: Subject, { actual, target, current }: Weights) => ({
  actual_weight: writeWeight(actual),
  ...(hasTargets && { target_weight: writeWeight(target) }),
  ...(hasCurrent && { current_target_weight: writeWeight(current) }),
})

const unitsOf = ({ total }: Subject, { actual }: Weights): Units => Math.round((actual / 100) * total)

type Content = Weights & { id: Id }

/** What a part owns: of money in whole pence, so that companies, regions and sectors add up to the same pounds. */
const contentsIn = (subject: Subject, part: Part): Content[] => {
  const { total } = subject
  const contents = contentsOf(part.security)
  const amounts = allToPence(contents.map(({ share }) => unitsOf(subject, part) * share))
  return contents.map(({ id, share }, place) => ({
    id,
    actual: total ? (100 * amounts[place]!) / total : part.actual * share,
    target: part.target * share,
    current: part.current * share,
  }))
}

type Entry = [id: Id, weights: Weights]

/** The parts of the funds by what `keyOf` finds in them, the largest first. */
const group = (subject: Subject, keyOf: (equityId: Id) => Id | null): Entry[] => {
  const groups = new Map<Id, Weights[]>()
  for (const content of subject.parts.flatMap((part) => contentsIn(subject, part))) {
    const key = keyOf(content.id)
    if (key !== null) groups.set(key, [...(groups.get(key) ?? []), content])
  }
  const size = ({ actual, target, current }: Weights) => Math.max(actual, target, current)
  return [...groups]
    .map(([id, group]): Entry => [id, sumOf(group)])
    .filter(([, weights]) => size(weights) > 0)
    .sort(([firstId, first], [secondId, second]) =>
      Math.abs(size(second) - size(first)) > 1e-9 ? size(second) - size(first) : firstId - secondId,
    )
}

const keysOf = (world: World): Record<SliceType, (equityId: Id) => Id | null> => ({
  HOLDING: (id) => id,
  REGION: (id) => equityOf(world, id).region_id,
  SECTOR: (id) => equityOf(world, id).sector_id,
})

export const breakdownOf = (world: World, subject: Subject): Breakdown => {
  const keys = keysOf(world)
  const slices = (key: (equityId: Id) => Id | null, nameOf: (id: Id) => string): Slice[] =>
    group(subject, key).map(([id, weights]) => ({
      id,
      name: nameOf(id),
      color: colorOf(id),
      ...writeWeights(subject, weights),
    }))

  const classes = [
    ...(['STOCK', 'BOND', 'ALTERNATIVE'] as const).map((type) => ({
      type,
      weights: sumOf(subject.parts.filter(({ security }) => security.type === type)),
    })),
    { type: 'CASH' as const, weights: subject.cash },
  ].filter(({ weights }) => weights.actual > 0 || weights.target > 0)

  return {
    total_value: money(subject.total),
    regions: slices(keys.REGION, regionName),
    sectors: slices(keys.SECTOR, sectorName),
    equities: group(subject, keys.HOLDING).map(([id, weights]) => ({
      ...equityOf(world, id),
      ...writeWeights(subject, weights),
    })),
    equity_types: Object.fromEntries(
      classes.map(({ type, weights }) => [
        type,
        {
          actual_weight: writeWeight(weights.actual),
          ...(subject.hasTargets && { target_weight: writeWeight(weights.target) }),
          value: money(unitsOf(subject, weights)),
        },
      ]),
    ),
  }
}

/** The funds that hold a company, a region or a sector, each with the part of the slice that it brings. */
export const holdersOf = (world: World, subject: Subject, type: SliceType, id: Id): Part[] => {
  const keyOf = keysOf(world)[type]
  return subject.parts.flatMap((part) => {
    const contents = contentsIn(subject, part).filter((content) => keyOf(content.id) === id)
    return contents.length ? [{ ...part, ...sumOf(contents) }] : []
  })
}
