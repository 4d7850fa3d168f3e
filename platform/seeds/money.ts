import { londonTime, MINUTE, todayOf } from '../days'
import { findPortfolio } from '../money/lookup'
import { book } from '../money/transactions'
import type { Account, World } from '../world'
import { seedAnna } from './anna'
import { seedBankAccounts } from './bankAccounts'
import { seedBooks } from './books'
import { seedPortfolio } from './portfolio'
import { PORTFOLIOS } from './portfolios'

/** "Generated 1" is the newest one. They only fill the list: no balance changes. */
const generate = (world: World, account: Account, count: number) => {
  const portfolio = account.money.portfolios[0]
  if (!portfolio) return
  const newest = Date.parse(londonTime(todayOf(world), '00:00'))
  for (let number = 1; number <= count; number += 1) {
    const created = new Date(newest - number * MINUTE).toISOString()
    book(world, account, portfolio, { type: 'fee', title: `Generated ${number}`, created })
  }
}

/**
 * Gives every client of the seeds the portfolios, accounts and plans of the seeds. `transactions`: how many
 * generated ones Anna gets on top, for measuring.
 */
export const seedMoney = (world: World, transactions = 0) => {
  for (const account of world.accounts) {
    const { id } = account.client
    account.money.bankAccounts = seedBankAccounts(world, id)
    account.money.portfolios = (PORTFOLIOS[id] ?? []).map((outline) => seedPortfolio(world, outline))
    for (const portfolio of account.money.portfolios) seedBooks(world, account, portfolio)
    if (id === 1) {
      seedAnna(world, account)
      generate(world, account, transactions)
    }
    const waiting = findPortfolio(account, 52)
    if (waiting) {
      waiting.quickStart = {
        amount: '50.00',
        frequency: 'MONTHLY',
        start_day_week: null,
        day_of_month: 1,
        status: 'ACTIVE',
      }
    }
  }
}
