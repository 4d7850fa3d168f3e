import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { BankRequisites, TransactionPage } from '../../src/api/records/money'
import { Security } from '../../src/api/records/securities'
import type { Call } from '../http'
import { invalid, notFound, readBody, refuseWithText, route } from '../http'
import { checkMove, inPension } from './allowances'
import { units } from './amount'
import { PAYEE } from './banks'
import { moveCash, takeOut } from './cash'
import { figuresOf } from './figures'
import { AmountAsNumber } from './input'
import { checkNoWithdrawal, insufficientFunds, openPortfolioOf, portfolioOf } from './lookup'
import { pageOf } from './pages'
import { book } from './transactions'

const announceTopup = (call: Call) => {
  const { world, account, params } = call
  const portfolio = openPortfolioOf(account, params.id, 'portfolio')
  const { credit } = readBody(call, z.object({ credit: AmountAsNumber }))
  const title = 'Bank transfer'
  book(world, account, portfolio, { type: 'topup', title, credit, state: 'RUNNING', isDeletable: true })
}

const withdraw = (call: Call) => {
  const { world, account, params } = call
  const portfolio = portfolioOf(account, params.id)
  const { debit } = readBody(call, z.object({ debit: AmountAsNumber }))
  if (portfolio.settings.regulatory_type === 'SIPP') throw inPension()
  checkNoWithdrawal(account, portfolio)
  if (debit > units(figuresOf(world, account, portfolio).withdrawable_cash)) throw insufficientFunds()
  takeOut(world, account, portfolio, debit)
  const title = 'Withdrawal'
  book(world, account, portfolio, { type: 'withdrawals', title, debit, state: 'RUNNING' })
}

const Move = z.object({ transfer_from: Id, transfer_to: Id, amount: AmountAsNumber })

const move = (call: Call) => {
  const { world, account } = call
  const { transfer_from, transfer_to, amount } = readBody(call, Move)
  const from = portfolioOf(account, transfer_from)
  const to = openPortfolioOf(account, transfer_to, 'transfer_to')
  if (from === to) throw invalid('transfer_to')
  if (amount > units(figuresOf(world, account, from).available_to_move_cash)) throw insufficientFunds()
  checkMove(world, account, { from, to, amount })
  moveCash(world, account, { from, to, amount })
}

const deleteTransaction = ({ account: { money }, params }: Call) => {
  const transaction = money.transactions.find(({ record }) => record.id === Number(params.id))
  if (!transaction) throw notFound()
  if (!transaction.record.is_deletable) {
    throw refuseWithText('not_deletable', 'This transaction cannot be cancelled')
  }
  money.transactions = money.transactions.filter((each) => each !== transaction)
}

const tradedETFs = ({ world, account: { money } }: Call) => {
  const ids = new Set([...money.transactions, ...money.securityTransactions].map((each) => each.securityId))
  return world.securities.filter(({ id }) => ids.has(id))
}

export const transactionRoutes = [
  route('GET', '/topups/bank/', () => PAYEE, { answer: BankRequisites }),
  route('POST', '/topups/goal/:id/', announceTopup),
  route('POST', '/withdrawals/goal/:id/', withdraw),
  route('GET', '/transactions/', (call) => pageOf(call.account.money.transactions, call), {
    answer: TransactionPage,
  }),
  route('GET', '/security-transactions/', (call) => pageOf(call.account.money.securityTransactions, call), {
    answer: TransactionPage,
  }),
  route('GET', '/securities/by_transactions/', tradedETFs, { answer: z.array(Security) }),
  route('DELETE', '/transactions/:id/', deleteTransaction),
  route('POST', '/transactions/move_cash/', move),
]
