import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import { getDictionaryValue } from '@/store'

/** The least first payment as the client reads it. */
export const useMinimumDeposit = () =>
  formatMoney(useAppSelector((state) => getDictionaryValue(state, 'initial_deposit_min')))
