import { session, waitForReload } from '@/services'
import { ClientActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import type { useClientIO } from './useClientIO'

export const useDeclaration = ({
  signDeclarationIO,
  fetchClientAllowancesIO,
  fetchClientIO,
}: ReturnType<typeof useClientIO>) => {
  const dispatch = useAppDispatch()
  const { fetchPortfoliosIO } = usePortfolioIO()

  /** Signs a declaration, and reloads what it makes available. */
  const signDeclaration = async (fields: { declaration: 'ISA' | 'SIPP' }) => {
    const isSignedOut = session.watch()
    const answer = await signDeclarationIO(fields)
    const isRefused = answer.error && !answer.error.meta?.isUnanswered
    if (!isRefused)
      await waitForReload(Promise.all([fetchClientAllowancesIO(), fetchClientIO(), fetchPortfoliosIO()]))
    // A record that is older than the answer would ask for the same signature again.
    if (!answer.error && !isSignedOut())
      dispatch(ClientActions.setDeclarationSigned({ ...fields, time: new Date().toISOString() }))
    return answer
  }

  return { signDeclaration }
}
