/*
 * Covers the screen with a loader while `usePortfolioCreating` obtains the portfolio and reports.
 */
import { LoadingOverlay } from '@/components'
import { usePortfolioCreating } from './usePortfolioCreating'

export const PortfolioCreatingScreen = () => {
  const { isCreating } = usePortfolioCreating()
  return <LoadingOverlay visible={isCreating} />
}
