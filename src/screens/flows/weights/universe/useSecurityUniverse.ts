import { useEditRestriction, useFlowReport } from '@/hooks'
import { navigate } from '@/services'
import { useCancelEditing } from '../useCancelEditing'

/** The presses of a list from which the client picks ETFs: the whole range, or one collection. Both report as one. */
export const useSecurityUniverse = (portfolioId: number, collectionId: number | null = null) => {
  const report = useFlowReport('SecurityUniverseScreen')
  const checkRestriction = useEditRestriction()

  const handleReview = async () => {
    const { result: isRestricted, error } = await checkRestriction(portfolioId)
    if (!error) report(isRestricted ? 'FAILED' : 'next', { portfolioId })
  }

  return {
    handleCancel: useCancelEditing('SecurityUniverseScreen', portfolioId),
    handlePressSecurity: ({ securityId }: { securityId: number }) =>
      report('details', { collectionId, securityId, portfolioId }),
    handlePressCollection: (id: number) =>
      navigate('Tunnels', 'SecurityCollectionUniverseScreen', { collectionId: id, portfolioId }),
    handlePressFullRange: () => report('back'),
    handleReview,
  }
}
