import type { Decimal } from '@/api'
import { BonusApi } from '@/api'
import { unsettledError } from '../io/unsettledError'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

interface Claim {
  amount?: Decimal
  /** The answer was lost, and its amount with it, but no bonus is left. */
  isFoundClaimed?: boolean
}

export const useBonusIO = () => {
  const { isIO, runIO } = useIO()

  /** Those not claimed yet. */
  const fetchNewBonusesIO = (load?: Load) => runIO(BonusApi.fetchNewBonuses, load)

  /** An error with `meta.isUnsettled` is no refusal: the bonus may be claimed again. */
  const claimBonusIO = () =>
    runIO<Claim, Claim>(BonusApi.claimBonus, {
      getError: unsettledError,
      lookAgain: async () => {
        const { result: left } = await fetchNewBonusesIO({ showError: false })
        return left?.length === 0 ? { isFoundClaimed: true } : undefined
      },
    })

  return { isIO, fetchNewBonusesIO, claimBonusIO }
}
