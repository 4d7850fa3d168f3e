import { api } from '../client/api'
import type { Bonus, Decimal } from '../records'

export const BonusApi = {
  fetchNewBonuses: () => api.get<Bonus[]>('/bonuses/', { state: 'NEW' }),
  claimBonus: () => api.post<{ amount: Decimal }>('bonuses/claim/', {}),
}
