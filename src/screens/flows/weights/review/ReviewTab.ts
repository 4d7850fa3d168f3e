import type { DraftHolding } from './useDIYPortfolioReview'

export interface ReviewTab<Item> {
  /** Absent until the platform has answered. */
  items?: Item[]
  portfolioId: number
  isNewPortfolio: boolean
  handleOpenDraftHolding: (selection: DraftHolding) => void
}
