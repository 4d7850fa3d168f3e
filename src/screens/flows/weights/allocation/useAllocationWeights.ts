import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import {
  useAnalytics,
  useAppSelector,
  useAppStore,
  useFlowReport,
  useHint,
  usePortfolioDraftSecurity,
} from '@/hooks'
import { compare, NotificationService, navigate, sum, toNumber } from '@/services'
import type { DraftSecurity } from '@/store'
import {
  AnalyticsActions,
  getDraftPortfolio,
  getPortfolio,
  getSecuritiesById,
  PortfolioActions,
} from '@/store'
import { askToLeave } from '../askToLeave'
import { trackDraft } from '../trackDraft'
import { useCancelEditing } from '../useCancelEditing'
import { splitEvenly } from './splitEvenly'

export const futureInvestments =
  'Your chosen weights will apply to future portfolio investments. You can change these weights at any time.'
const autoInvest =
  'AutoInvest is enabled so your portfolio cash will be automatically invested according to your chosen weights'
const futureOrders = 'Your chosen investment weights will apply to future portfolio orders.'

export const useAllocationWeights = (portfolioId: number) => {
  const { dispatch, getState } = useAppStore()
  const isFocused = useIsFocused()
  const draft = useAppSelector(getDraftPortfolio)
  const securities = useAppSelector(getSecuritiesById)
  const hasAutoInvest = useAppSelector(
    (state) => getPortfolio(state, portfolioId)?.is_autoinvest_enabled === true,
  )
  const { isNewPortfolio, isSecurityDraftOnly, canDeleteSecurity } = usePortfolioDraftSecurity(portfolioId)
  const { fetchDraftAnalyticsData } = useAnalytics()
  const tip = useHint({
    hintKey: 'edit_weights',
    itemId: 'allocationWeight',
    canShow: isNewPortfolio && draft.length > 0,
  })
  const report = useFlowReport('AllocationWeightsScreen')

  const sortedDraftSecurities = [...draft].sort((a, b) => Number(b.draft) - Number(a.draft))
  const allocationWeights = sum(draft.map(({ draft_weight }) => draft_weight))
  const isDraftAllSecurities = draft.every(({ security_id }) => isSecurityDraftOnly(security_id))

  useEffect(() => {
    if (draft.length === 0 || draft.some((entry) => !entry.draft)) return
    dispatch(PortfolioActions.setDraftSecurities({ draftSecurities: splitEvenly(sortedDraftSecurities) }))
  }, [draft.length])

  useEffect(() => {
    if (isFocused && isNewPortfolio) trackDraft('view_cart', draft)
  }, [isFocused, isNewPortfolio])

  const handleWeight = (entry: DraftSecurity, weight: number) => {
    const draftSecurity = { ...entry, draft_weight: String(weight) }
    dispatch(PortfolioActions.setDraftSecurity({ draftSecurity }))
  }

  const handleRemove = ({ security_id: securityId }: DraftSecurity) => {
    dispatch(PortfolioActions.removeDraftSecurity({ securityId }))
    NotificationService.showSuccess('ETF has been removed')
  }

  const handleAddSecurity = () => {
    const showUniverse = () => navigate('Tunnels', 'SecurityUniverseScreen', { portfolioId })
    const isEdited = draft.some(
      ({ draft_weight, target_weight }) => compare(draft_weight, target_weight) !== 0,
    )
    if (isEdited) askToLeave(showUniverse)
    else showUniverse()
  }

  const handleReview = () => {
    if (!getPortfolio(getState(), portfolioId)) return
    // Otherwise the review would first show the figures of an earlier set of weights.
    dispatch(AnalyticsActions.clearDraft())
    fetchDraftAnalyticsData(portfolioId)
    report('next')
  }

  return {
    sortedDraftSecurities,
    securities,
    allocationWeights: toNumber(allocationWeights),
    isCorrectAllocation: compare(allocationWeights, 100) === 0,
    noticeText: isDraftAllSecurities ? futureInvestments : hasAutoInvest ? autoInvest : futureOrders,
    isDraftAllSecurities,
    isOnlyEditablePortfolio: !draft.some(canDeleteSecurity),
    canDeleteSecurity,
    handleWeight,
    handleRemove,
    handleAddSecurity,
    handleReview,
    handleCloseTip: tip.close,
    handleCancel: useCancelEditing('AllocationWeightsScreen', portfolioId),
  }
}
