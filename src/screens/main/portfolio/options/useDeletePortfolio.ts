import type { Portfolio } from '@/api'
import { usePortfolioIO } from '@/hooks'
import { askToDelete } from '../../askToDelete'

/**
 * The portfolio stays until the platform has deleted it. Then its page leads to the dashboard by itself. `onConfirm`
 * starts the deletion.
 */
export const useDeletePortfolio = (
  { id: portfolioId }: Portfolio,
  onConfirm: (remove: () => unknown) => void,
) => {
  const { deletePortfolioIO } = usePortfolioIO()
  return () => askToDelete(() => onConfirm(() => deletePortfolioIO({ portfolioId })))
}
