import type { Decimal, IOResult } from '@/api'
import { TransactionApi } from '@/api'
import { compare } from '@/services'
import { useIO } from '../io/useIO'

interface Booking {
  portfolioId: number
  type: 'topup' | 'withdrawals' | 'transfers'
  amount: Decimal
  /** Milliseconds, by the phone's clock. */
  since: number
  /**
   * Ids of transactions that existed before the change was sent. `since` alone isn't exact: it is off by the time
   * that an answer takes.
   */
  known?: number[]
}

/**
 * Milliseconds by which the platform's clock is ahead of the phone's, by the headers of an answer that has just come.
 */
const getLead = ({ date = '' }: Record<string, string>) => Date.parse(date) - Date.now() || 0

/** Finds out whether a change was made that leaves a transaction in a portfolio. */
export const useTransactionLook = () => {
  const { runIO } = useIO()

  /** True when this sum has been booked since then, else undefined. The stored list stays as it is. */
  return ({ portfolioId, type, amount, since, known = [] }: Booking): Promise<IOResult<true | undefined>> => {
    let lead = 0
    const load = async () => {
      const response = await TransactionApi.fetchTransactions({ portfolio_id: [portfolioId], types: [type] })
      lead = getLead(response.headers)
      return response
    }
    // The platform may cut its times to whole seconds.
    const isSince = (created: string) => Date.parse(created) >= Math.floor((since + lead) / 1000) * 1000
    const side = type === 'topup' ? 'credit' : 'debit'
    return runIO(load, {
      showError: false,
      pick: ({ items }) =>
        items.some(
          (each) => !known.includes(each.id) && compare(each[side], amount) === 0 && isSince(each.created),
        ) || undefined,
    })
  }
}
