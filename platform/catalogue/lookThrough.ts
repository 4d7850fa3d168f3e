import type { Id } from '../../src/api/records/common'
import type { Breakdown, Security, Slice } from '../../src/api/records/securities'
import type { Units } from '../money/amount'
import { exact, money, mulDiv, ONE } from '../money/amount'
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

const addUp = (parts: { weights: Weights; share: number }[]): Weights =>
  parts.reduce(
    (total, { weights, share }) => ({
      actual: total.actual + weights.actual * share,
      target: total.target + weights.target * share,
      current: total.current + weights.current * share,
    }),
    NOTHING,
  )

export const writeWeight = (weight: number) => exact(Math.round(weight * ONE))

export const writeWeights = ({ hasTargets, hasCurrent }: Subject, { actual, target, current }: Weights) => ({
  actual_weight: writeWeight(actual),
  ...(hasTargets && { target_weight: writeWeight(target) }),
  ...(hasCurrent && { current_target_weight: writeWeight(current) }),
})

type Entry = [id: Id, weights: Weights]

/** The parts of the funds by what `keyOf` finds in them, the largest first. */
const group = ({ parts }: Subject, keyOf: (equityId: Id) => Id | null): Entry[] => {
  const groups = new Map<Id, { weights: Weights; share: number }[]>()
  for (const part of parts) {
    for (const { id, share } of contentsOf(part.security)) {
      const key = keyOf(id)
      if (key === null) continue
      const group = groups.get(key) ?? []
      group.push({ weights: part, share })
      groups.set(key, group)
    }
  }
  const size = ({ actual, target, current }: Weights) => Math.max(actual, target, current)
  return [...groups]
    .map(([id, group]): Entry => [id, addUp(group)])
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
      weights: addUp(
        subject.parts
          .filter(({ security }) => security.type === type)
          .map((part) => ({ weights: part, share: 1 })),
      ),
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
          value: money(mulDiv(Math.round(weights.actual * ONE), subject.total, 100 * ONE)),
        },
      ]),
    ),
  }
}

/** The funds that hold a company, a region or a sector, each with the part of the slice that it brings. */
export const holdersOf = (world: World, { parts }: Subject, type: SliceType, id: Id): Part[] => {
  const keyOf = keysOf(world)[type]
  return parts.flatMap((part) => {
    const share = contentsOf(part.security)
      .filter((content) => keyOf(content.id) === id)
      .reduce((total, content) => total + content.share, 0)
    return share > 0 ? [{ ...part, ...addUp([{ weights: part, share }]) }] : []
  })
}

export const sumOf = (parts: Weights[]) => addUp(parts.map((weights) => ({ weights, share: 1 })))
