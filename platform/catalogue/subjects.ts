/*
 * Brings a security, a preset, a portfolio, a whole account or a draft of weights into one shape,
 * a Subject, whose weights are percentages and whose flags tell which of them count. For a
 * portfolio, targetsOf picks the funds and their targets, partsOf adds what is held of each, and
 * ofPortfolio adds the total and the cash. The account and the draft build on those same steps.
 * Nothing here changes the world or a portfolio; each call works its result out afresh.
 */
import type { Id } from '../../src/api/records/common'
import type { Preset } from '../../src/api/records/portfolio'
import type { Security } from '../../src/api/records/securities'
import { findPreset } from '../find'
import { notFound } from '../http'
import type { Units } from '../money/amount'
import { allToPence, ONE, percentOf, sum } from '../money/amount'
import type { PortfolioState } from '../money/state'
import { balanceOf, cashOf } from '../money/state'
import type { Account, World } from '../world'
import type { Part, Subject, Weights } from './lookThrough'
import { linesOf } from './presets'
import { securityOf } from './range'

/** For what has only one weight: the actual one and the target are the same. */
const only = (weight: number): Weights => ({ actual: weight, target: weight, current: 0 })

export const ofSecurity = (security: Security): Subject => ({
  total: 0,
  parts: [{ security, ...only(100) }],
  cash: only(0),
  hasTargets: false,
  hasCurrent: false,
})

/**
 * The amounts of the preset's lines serve as percentages unchanged, while preset_cash goes through
 * Number first. No money stands behind a preset, so the total stays 0.
 */
export const ofPreset = (world: World, preset: Preset): Subject => ({
  total: 0,
  parts: linesOf(preset).map(({ security_id, amount }) => ({
    security: securityOf(world, security_id),
    ...only(amount),
  })),
  cash: only(Number(preset.preset_cash)),
  hasTargets: true,
  hasCurrent: false,
})

/** Target weights in percent, by fund. Before it holds anything, a portfolio has those of its preset. */
export const targetsOf = (world: World, portfolio: PortfolioState): Map<Id, number> => {
  const { holdings } = portfolio
  const preset = findPreset(world, portfolio.settings.preset)
  // The preset counts only while there are no holdings at all; from the first holding on, the
  // holdings alone decide. With neither holdings nor a preset the map comes out empty.
  if (holdings.length === 0 && preset) {
    return new Map(linesOf(preset).map(({ security_id, amount }) => [security_id, amount]))
  }
  // Stored targets are scaled by ONE: 25 * ONE comes out as 25. A holding without a target stays
  // in the map with 0, so its fund is still listed.
  return new Map(holdings.map(({ securityId, target }) => [securityId, (target ?? 0) / ONE]))
}

/** The portfolio's funds with their shares of `whole`. */
const partsOf = (world: World, portfolio: PortfolioState, whole: Units): Part[] => {
  const { holdings, settings } = portfolio
  // All values are converted in one call and read back by place below, so the amounts must stay in
  // the order of the holdings.
  const amounts = allToPence(holdings.map(({ value }) => value))
  const held = new Map(holdings.map(({ securityId }, place) => [securityId, amounts[place]]))
  // Goes through the targets and not the holdings, so the funds of a preset appear with an actual
  // share of 0 before anything is bought.
  return [...targetsOf(world, portfolio)].map(([securityId, target]) => ({
    security: securityOf(world, securityId),
    portfolioId: settings.id,
    actual: percentOf(held.get(securityId) ?? 0, whole),
    target,
    current: 0,
  }))
}

export const ofPortfolio = (world: World, portfolio: PortfolioState): Subject => {
  const total = balanceOf(portfolio)
  const parts = partsOf(world, portfolio, total)
  // Cash is meant to fill what the funds leave: targets of 60 and 30 give it 10, and targets of 70
  // and 40 give it 0, not -10. Without any targets it gets 0 instead of 100, and hasTargets is
  // false.
  const targeted = sum(parts.map(({ target }) => target))
  return {
    total,
    parts,
    cash: {
      actual: percentOf(cashOf(portfolio), total),
      target: targeted > 0 ? Math.max(0, 100 - targeted) : 0,
      current: 0,
    },
    hasTargets: targeted > 0,
    hasCurrent: false,
  }
}

/** All portfolios together. Their targets have no common whole. */
export const ofAccount = (world: World, { money: { portfolios } }: Account): Subject => {
  // Each share is measured against the sum of all portfolios: a fund worth 50 in a portfolio of
  // 100 weighs 25 when the account holds 200. A fund in two portfolios gives two parts, told apart
  // by portfolioId.
  const total = sum(portfolios.map(balanceOf))
  return {
    total,
    parts: portfolios.flatMap((portfolio) =>
      partsOf(world, portfolio, total).map((part) => ({ ...part, target: 0 })),
    ),
    cash: { actual: percentOf(sum(portfolios.map(cashOf)), total), target: 0, current: 0 },
    hasTargets: false,
    hasCurrent: false,
  }
}

interface DraftLine {
  security_id: Id
  weight: number
}

/** New target weights, beside the saved ones when the portfolio has any. */
export const ofDraft = (world: World, draft: DraftLine[], portfolio: PortfolioState | null): Subject => {
  const drafted = draft.map(({ security_id, weight }) => ({
    security: securityOf(world, security_id),
    weight,
  }))
  // Without a portfolio there is nothing to compare with, so the drafted weight stands for both
  // actual and target.
  if (!portfolio) {
    return {
      total: 0,
      parts: drafted.map(({ security, weight }) => ({ security, ...only(weight) })),
      cash: only(0),
      hasTargets: true,
      hasCurrent: false,
    }
  }
  const saved = ofPortfolio(world, portfolio)
  // Securities are compared as objects, not by id, so this relies on securityOf giving the same
  // object for the same id.
  const left = saved.parts.filter(({ security }) => !drafted.some((each) => each.security === security))
  // Funds that the draft leaves out stay in the list with a target of 0. With 60 and 40 saved for
  // two funds and a draft of 100 for the first, the first gets target 100 and current 60, the
  // second target 0 and current 40.
  return {
    ...saved,
    parts: [
      ...drafted.map(({ security, weight }) => {
        const part = saved.parts.find((each) => each.security === security)
        return { security, actual: part?.actual ?? 0, target: weight, current: part?.target ?? 0 }
      }),
      ...left.map(({ security, actual, target }) => ({ security, actual, target: 0, current: target })),
    ],
    cash: { ...saved.cash, target: 0, current: saved.cash.target },
    hasTargets: true,
    hasCurrent: true,
  }
}

export const presetOf = (world: World, id: unknown): Preset => {
  const preset = findPreset(world, Number(id))
  if (!preset) throw notFound()
  return preset
}
