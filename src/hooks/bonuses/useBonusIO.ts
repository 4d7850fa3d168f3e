import { BonusApi } from '@/api'
import { useIO } from '../io/useIO'

export const useBonusIO = () => {
  const { isIO, runIO } = useIO()
  return {
    isIO,
    /** Those not claimed yet. */
    fetchNewBonusesIO: () => runIO(BonusApi.fetchNewBonuses),
    claimBonusIO: () => runIO(BonusApi.claimBonus),
  }
}
