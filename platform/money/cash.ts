import { todayOf } from '../days'
import type { Account, World } from '../world'
import { reliefOn } from './allowances'
import type { Units } from './amount'
import { apportion, downToPence } from './amount'
import { addHolding, sellHoldings } from './holdings'
import { findPortfolio } from './lookup'
import type { CashMove, Contribution, PortfolioState, Taken } from './state'
import { holdingsValueOf } from './state'
import { bookSale } from './trades'
import { book } from './transactions'

/** The client's own money comes in: it counts as paid in. */
const credit = (world: World, portfolio: PortfolioState, amount: Units): Contribution => {
  const contribution = { day: todayOf(world), amount }
  portfolio.settled += amount
  portfolio.contributions.push(contribution)
  portfolio.settings.first_topup ??= contribution.day
  return contribution
}

/** The tax relief on money that is new to a pension. */
const reliefFor = ({ settings }: PortfolioState, amount: Units): Units =>
  settings.regulatory_type === 'SIPP' ? reliefOn(amount) : 0

export const payIn = (world: World, portfolio: PortfolioState, amount: Units) => {
  credit(world, portfolio, amount)
  portfolio.hmrcPending += reliefFor(portfolio, amount)
}

/** A gift: part of the return, not of what the client paid in. */
export const payBonus = (world: World, account: Account, portfolio: PortfolioState, amount: Units) => {
  portfolio.settled += amount
  book(world, account, portfolio, { type: 'topup', title: 'Bonus', credit: amount })
}

/** Takes money out: settled cash first, then from all ETFs alike. */
export const takeOut = (world: World, account: Account, portfolio: PortfolioState, amount: Units): Taken => {
  const cash = Math.min(portfolio.settled, amount)
  const value = holdingsValueOf(portfolio)
  // When everything goes, the fraction of a penny goes too.
  const wanted = amount - cash === downToPence(value) ? value : amount - cash
  const { holdings } = portfolio
  const parts = apportion(
    wanted,
    holdings.map((holding) => holding.value),
    1,
  )
  const lines = holdings.map(({ securityId }, place) => ({ securityId, value: parts[place] ?? 0 }))
  const contribution = { day: todayOf(world), amount: -amount }
  const sold = sellHoldings(portfolio, lines)
  const sales = bookSale(world, account, portfolio, { sold, expected: amount - cash })
  portfolio.settled -= cash
  portfolio.contributions.push(contribution)
  return { cash, sold, transactionIds: sales.map(({ record }) => record.id), contribution }
}

interface Wish {
  from: PortfolioState
  to: PortfolioState
  amount: Units
}

/** Moves cash at once. Between pensions it earns no tax relief. */
export const moveCash = (world: World, account: Account, { from, to, amount }: Wish): CashMove => {
  const wasFirst = to.settings.first_topup === null
  const taken = takeOut(world, account, from, amount)
  const given = credit(world, to, amount)
  const relief = from.settings.regulatory_type === 'SIPP' ? 0 : reliefFor(to, amount)
  to.hmrcPending += relief
  const out = book(world, account, from, { type: 'transfers', title: 'Cash moved out', debit: amount })
  const into = book(world, account, to, { type: 'transfers', title: 'Cash moved in', credit: amount })
  return {
    from: from.settings.id,
    taken,
    given,
    relief,
    wasFirst,
    transactionIds: [...taken.transactionIds, out.record.id, into.record.id],
  }
}

const withoutContribution = ({ contributions }: PortfolioState, contribution: Contribution) =>
  contributions.filter((each) => each !== contribution)

/** Puts everything back as if the cash had never moved. */
export const undoMove = (account: Account, to: PortfolioState, move: CashMove) => {
  const { taken, given, relief, wasFirst, transactionIds } = move
  to.settled -= given.amount
  to.hmrcPending -= relief
  to.contributions = withoutContribution(to, given)
  if (wasFirst) to.settings.first_topup = to.contributions.find(({ amount }) => amount > 0)?.day ?? null

  const from = findPortfolio(account, move.from)
  if (from) {
    from.settled += taken.cash
    for (const line of taken.sold) addHolding(from, line)
    from.contributions = withoutContribution(from, taken.contribution)
  }
  account.money.transactions = account.money.transactions.filter(
    ({ record }) => !transactionIds.includes(record.id),
  )
}
