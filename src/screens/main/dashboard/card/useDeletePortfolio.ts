import type { Portfolio } from '@/api'
import { Alert } from '@/device'
import { usePortfolio } from '@/hooks'

export const useDeletePortfolio = ({ id: portfolioId }: Portfolio) => {
  const { deletePortfolio } = usePortfolio()
  return () =>
    Alert.alert('Delete portfolio', 'Are you sure you want to delete this empty portfolio?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', onPress: () => deletePortfolio({ portfolioId }) },
    ])
}
