import { createAppSelector } from '../createAppSelector'
import type { RootState } from '../types'

export const getBankAccounts = ({ bankAccount }: RootState) => bankAccount.items

export const getBankAccount = ({ bankAccount }: RootState, accountId: number) =>
  bankAccount.items.find(({ id }) => id === accountId) ?? null

/** The account that withdrawals go to. */
export const getNominatedAccount = ({ bankAccount }: RootState) =>
  bankAccount.items.find(({ is_nominated }) => is_nominated) ?? null

export const getTrueLayerAccounts = createAppSelector(
  [getBankAccounts, ({ bankAccount }) => bankAccount.trueLayerAccountIds],
  (accounts, linkedIds) => accounts.filter(({ id }) => linkedIds.includes(id)),
)
