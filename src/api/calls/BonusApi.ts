import { api } from '../client/api'
import type { Bonus, Decimal } from '../records'

export const BonusApi = {
  fetchNewBonuses: () => api.list.get<Bonus[]>('/bonuses/', { state: 'NEW' }),
  claimBonus: () => api.maybeEmpty.post<{ amount: Decimal }>('bonuses/claim/', {}),
}
