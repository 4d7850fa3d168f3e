import { api } from '../client/api'
import type { Bonus } from '../records/client'
import type { Decimal } from '../records/common'

export const BonusApi = {
  fetchNewBonuses: () => api.maybeNoList.get<Bonus[]>('/bonuses/', { state: 'NEW' }),
  claimBonus: () => api.maybeEmpty.post<{ amount: Decimal }>('bonuses/claim/', {}),
}
