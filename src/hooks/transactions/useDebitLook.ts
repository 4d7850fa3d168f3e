import type { Decimal, IOResult } from '@/api'
import { TransactionApi } from '@/api'
import { compare } from '@/services'
import { useIO } from '../io/useIO'

interface Debit {
  portfolioId: number
  type: 'withdrawals' | 'transfers'
  amount: Decimal
  /** Milliseconds, by the phone's clock. */
  since: number
  /** Transactions that were there before it left. A slow answer blurs the clocks by as long as it took. */
  known?: number[]
}

/** Milliseconds by which the platform's clock is ahead of the phone's, as far as an answer has just told. */
const getLead = ({ date = '' }: Record<string, string>) => Date.parse(date) - Date.now() || 0

/** For changes that take money out of a portfolio. */
export const useDebitLook = () => {
  const { runIO } = useIO()

  /** True when this sum has left the portfolio since then, else undefined. The stored list stays as it is. */
  return ({ portfolioId, type, amount, since, known = [] }: Debit): Promise<IOResult<true | undefined>> => {
    let lead = 0
    const load = async () => {
      const response = await TransactionApi.fetchTransactions({ portfolio_id: [portfolioId], types: [type] })
      lead = getLead(response.headers)
      return response
    }
    // The platform may cut its times to whole seconds.
    const isSince = (created: string) => Date.parse(created) >= Math.floor((since + lead) / 1000) * 1000
    return runIO(load, {
      showError: false,
      pick: ({ items }) =>
        items.some(
          ({ id, debit, created }) => !known.includes(id) && compare(debit, amount) === 0 && isSince(created),
        ) || undefined,
    })
  }
}
