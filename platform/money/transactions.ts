import type { Id } from '../../src/api/records/common'
import type { Account, World } from '../world'
import type { Units } from './amount'
import { exact, money } from './amount'
import type { PortfolioState, TransactionState, TransactionType } from './state'

const STATE_TITLES = { DONE: 'Completed', RUNNING: 'In progress' }

interface Event {
  type: TransactionType
  title: string
  credit?: Units
  debit?: Units
  state?: keyof typeof STATE_TITLES
  isDeletable?: boolean
  created?: string
  securityId?: Id
  quantity?: Units
}

export const newTransaction = (
  world: Pick<World, 'nextId' | 'now'>,
  { settings }: Pick<PortfolioState, 'settings'>,
  event: Event,
): TransactionState => {
  const { state = 'DONE' } = event
  return {
    type: event.type,
    securityId: event.securityId ?? null,
    quantity: event.quantity ?? 0,
    record: {
      id: world.nextId(),
      goal: settings.id,
      title: event.title,
      // The app adds the portfolio's name by itself.
      description: event.quantity ? `${exact(event.quantity)} shares` : '',
      credit: money(event.credit ?? 0),
      debit: money(event.debit ?? 0),
      created: event.created ?? world.now(),
      state,
      state_title: STATE_TITLES[state],
      is_deletable: event.isDeletable ?? false,
    },
  }
}

/** Writes into the books what happened to a portfolio's cash. */
export const book = (
  world: Pick<World, 'nextId' | 'now'>,
  account: Pick<Account, 'money'>,
  portfolio: Pick<PortfolioState, 'settings'>,
  event: Event,
): TransactionState => {
  const transaction = newTransaction(world, portfolio, event)
  account.money.transactions.push(transaction)
  return transaction
}

export const finish = ({ record }: TransactionState) => {
  record.state = 'DONE'
  record.state_title = STATE_TITLES.DONE
  record.is_deletable = false
}
