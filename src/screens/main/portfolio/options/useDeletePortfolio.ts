import type { Portfolio } from '@/api'
import { usePortfolioIO } from '@/hooks'
import { askToDelete } from '../../askToDelete'

/** The portfolio stays until the platform has deleted it. Then its page leads to the dashboard by itself. */
export const useDeletePortfolio = ({ id: portfolioId }: Portfolio, onConfirm: () => void) => {
  const { deletePortfolioIO } = usePortfolioIO()
  const handleDelete = () => {
    onConfirm()
    deletePortfolioIO({ portfolioId })
  }
  return () => askToDelete(handleDelete)
}
