import type { Allowance, Allowances } from '../../src/api/records/client'
import { taxYearStart, todayOf } from '../days'
import { refuseWithText } from '../http'
import type { Account, World } from '../world'
import type { Units } from './amount'
import { money, mulDiv, sum, toPence, units } from './amount'
import type { PortfolioState } from './state'

type Wrapper = PortfolioState['settings']['regulatory_type']

const ISA_ALLOWANCE = units('20000')
const SIPP_ALLOWANCE = units('60000')

/** Paid into all portfolios of that kind since 6 April, less what was taken out. */
const paidThisYear = (world: World, account: Account, wrapper: Wrapper): Units => {
  const start = taxYearStart(todayOf(world))
  return sum(
    account.money.portfolios
      .filter(({ settings }) => settings.regulatory_type === wrapper)
      .flatMap(({ contributions }) => contributions)
      .filter(({ day }) => day >= start)
      .map(({ amount }) => amount),
  )
}

const allowance = (total: Units, topups: Units, rebates: Units): Allowance => ({
  total_allowance: money(total),
  remaining_allowance: money(Math.max(0, total - topups - rebates)),
  topups_contribution: money(topups),
  rebates_contribution: money(rebates),
})

/** A quarter on top from the tax office. */
export const reliefOn = (amount: Units) => toPence(mulDiv(amount, 25, 100))

export const allowancesOf = (world: World, account: Account): Allowances => {
  const pension = paidThisYear(world, account, 'SIPP')
  const { isa, sipp } = account.money.setAllowances
  return {
    isa: { ...allowance(ISA_ALLOWANCE, paidThisYear(world, account, 'ISA'), 0), ...isa },
    sipp: { ...allowance(SIPP_ALLOWANCE, pension, reliefOn(pension)), ...sipp },
  }
}

export const inPension = () => refuseWithText('sipp_locked', 'Money in a pension cannot be taken out')

/** Refuses cash that leaves a pension, and cash from another kind of account beyond this year's allowance. */
export const checkMove = (
  world: World,
  account: Account,
  { from, to, amount }: { from: PortfolioState; to: PortfolioState; amount: Units },
) => {
  const wrapper = to.settings.regulatory_type
  if (wrapper === from.settings.regulatory_type) return
  if (from.settings.regulatory_type === 'SIPP') throw inPension()
  if (wrapper === 'GIA') return
  const { isa, sipp } = allowancesOf(world, account)
  const isWithin =
    wrapper === 'ISA'
      ? amount <= units(isa.remaining_allowance)
      : amount + reliefOn(amount) <= units(sipp.remaining_allowance)
  if (!isWithin) {
    throw refuseWithText('allowance_exceeded', `This is more than your remaining ${wrapper} allowance`)
  }
}
