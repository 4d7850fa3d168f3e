/*
 * Derives a set of security ids from the draft portfolio through a memoised selector.
 */
import { useAppSelector } from '@/hooks'
import { createAppSelector, getDraftPortfolio } from '@/store'

/**
 * One shared empty set keeps the hook's result identical between renders.
 */
const none: ReadonlySet<number> = new Set()

const getDraftIds = createAppSelector(
  [getDraftPortfolio],
  (draft): ReadonlySet<number> => new Set(draft.map(({ security_id }) => security_id)),
)

/** The ETFs that a list marks as added. */
export const useDraftIds = (showDraftPortfolio: boolean) =>
  useAppSelector((state) => (showDraftPortfolio ? getDraftIds(state) : none))
