/*
 * Gives a callback that hands the deletion to askToDelete instead of running it at once.
 */
import type { Portfolio } from '@/api'
import { usePortfolio } from '@/hooks'
import { askToDelete } from '../../askToDelete'

export const useDeletePortfolio = ({ id: portfolioId }: Portfolio) => {
  const { deletePortfolio } = usePortfolio()
  return () => askToDelete(() => deletePortfolio({ portfolioId }))
}
