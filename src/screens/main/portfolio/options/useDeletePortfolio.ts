import type { Portfolio } from '@/api'
import { Alert } from '@/device'
import { useAppDispatch, usePortfolioIO } from '@/hooks'
import { PortfolioActions } from '@/store'

/** The portfolio stays until the platform has deleted it. Then its page leads to the dashboard by itself. */
export const useDeletePortfolio = ({ id: portfolioId }: Portfolio, onConfirm: () => void) => {
  const dispatch = useAppDispatch()
  const { deletePortfolioIO } = usePortfolioIO()

  const handleDelete = async () => {
    onConfirm()
    const { error } = await deletePortfolioIO({ portfolioId })
    if (!error) dispatch(PortfolioActions.removePortfolio({ portfolioId }))
  }

  return () =>
    Alert.alert('Delete portfolio', 'Are you sure you want to delete this empty portfolio?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', onPress: handleDelete },
    ])
}
