/*
 * Holds the state of the review and carries out its save. The breakdown and its failure flag come
 * from the store, while the active tab and the opened entry live here. Saving runs in a fixed
 * order: check the restriction, write the weights, then report the next step.
 */
import { useRef, useState } from 'react'
import type { HoldingKind } from '@/api'
import {
  useAnalytics,
  useAppSelector,
  useAppStore,
  useEditRestriction,
  useFlowReport,
  usePortfolioSecuritiesIO,
  useRequestFetch,
} from '@/hooks'
import { NotificationService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import {
  getDraftPortfolio,
  getDraftSecuritiesAnalytics,
  getPortfolio,
  hasDraftAnalyticsFailed,
  isBreakdownMissing,
  isNew,
} from '@/store'
import { useCancelEditing } from '../useCancelEditing'

/** A region, sector or holding whose make-up the client looks at. */
export interface DraftHolding {
  /**
   * The id of a region, sector or company; only together with `type` is it clear which.
   */
  holdingId: number
  type: HoldingKind
  portfolioId: number
}

export const useDIYPortfolioReview = (portfolioId: number) => {
  // Lets `handleSave` read the store at the press instead of from the last render.
  const { getState } = useAppStore()
  const isNewPortfolio = useAppSelector((state) => isNew(getPortfolio(state, portfolioId)))
  const draftAnalytics = useAppSelector(getDraftSecuritiesAnalytics)
  const hasFailed = useAppSelector(hasDraftAnalyticsFailed)
  const { isIO: isRetrying, fetchDraftAnalyticsData } = useAnalytics()
  const [activeTabIndex, setActiveTabIndex] = useState(0)
  const [draftHolding, setDraftHolding] = useState<DraftHolding>()
  const draftHoldingSheetRef = useRef<BottomSheetHandle>(null)
  const { isLoading: isIO, setRequestStatus } = useRequestFetch()
  const { setPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const report = useFlowReport('DIYPortfolioReviewScreen')
  const checkRestriction = useEditRestriction()

  const handleSave = async () => {
    if (!getPortfolio(getState(), portfolioId)) return
    // The draft weight becomes the target: an entry with target 20 and draft 25 is sent with
    // target 25, its other fields unchanged.
    const securities = getDraftPortfolio(getState()).map((entry) => ({
      ...entry,
      target_weight: entry.draft_weight,
    }))
    setRequestStatus('fetch')
    // Comes before the write. A restriction is reported as `FAILED`; a check that itself fails
    // only sets the error status. Neither saves anything.
    const { result: isRestricted, error: unclear } = await checkRestriction(portfolioId)
    if (isRestricted) report('FAILED')
    if (isRestricted || unclear) return setRequestStatus('error')
    const { error } = await setPortfolioSecuritiesIO({ portfolioId, securities })
    if (error) return setRequestStatus('error')

    // Reported only once the save has succeeded. A false answer sets the status to `error`
    // although the weights are stored.
    const isShown = report('next')
    setRequestStatus(isShown ? 'success' : 'error')
    // A client who has left meanwhile is told by a toast. A new portfolio had no weights to update.
    if (!isShown && !isNewPortfolio) NotificationService.showSuccess('Target weights updated')
  }

  const handleOpenDraftHolding = (selection: DraftHolding) => {
    setDraftHolding(selection)
    draftHoldingSheetRef.current?.present()
  }

  // Missing data without a failure counts as still loading; after a failure, only a running retry
  // does.
  return {
    draftHoldingSheetRef,
    isIO,
    isNewPortfolio,
    activeTabIndex,
    setActiveTabIndex,
    draftAnalytics,
    isMissing: hasFailed || isBreakdownMissing(draftAnalytics),
    isLoading: isRetrying || !hasFailed,
    draftHolding,
    handleRetry: () => fetchDraftAnalyticsData(portfolioId),
    handleSave,
    handleCancel: useCancelEditing('DIYPortfolioReviewScreen', portfolioId),
    handleOpenDraftHolding,
    // Clears the entry on dismissal, so the closed sheet keeps no selection.
    handleResetDraftHolding: () => setDraftHolding(undefined),
  }
}
