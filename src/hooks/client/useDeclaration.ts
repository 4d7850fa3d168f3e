import { waitForReload } from '@/services'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import type { useClientIO } from './useClientIO'

export const useDeclaration = ({
  signDeclarationIO,
  fetchClientAllowancesIO,
  fetchClientIO,
}: ReturnType<typeof useClientIO>) => {
  const { fetchPortfoliosIO } = usePortfolioIO()

  /** Signs a declaration, and reloads what it makes available. */
  const signDeclaration = async (fields: { declaration: 'ISA' | 'SIPP' }) => {
    const answer = await signDeclarationIO(fields)
    const isRefused = answer.error && !answer.error.meta?.isUnanswered
    if (!isRefused)
      await waitForReload(Promise.all([fetchClientAllowancesIO(), fetchClientIO(), fetchPortfoliosIO()]))
    return answer
  }

  return { signDeclaration }
}
