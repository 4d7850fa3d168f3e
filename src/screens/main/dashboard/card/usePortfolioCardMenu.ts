/*
 * Builds the long-press menu of one card, in which each entry has its own test for being visible.
 * The section's order tells whether the card stands at an edge, and three hooks supply the actions
 * for moving, hiding and deleting.
 */
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import { toFinite } from '@/services'
import { getPortfolioISATransfersProgress, isCash } from '@/store'
import { getSectionPortfolios } from '../getSectionPortfolios'
import { useContextMenu } from '../useContextMenu'
import { useDeletePortfolio } from './useDeletePortfolio'
import { useHidePortfolio } from './useHidePortfolio'
import { useMovePortfolio } from './useMovePortfolio'

/** A portfolio that has been used and is empty now. */
const isUsedUp = (portfolio: Portfolio) =>
  !isCash(portfolio) &&
  !portfolio.is_deletable &&
  Boolean(portfolio.first_topup) &&
  toFinite(portfolio.available_balance) === 0

export const usePortfolioCardMenu = (portfolio: Portfolio) => {
  const { id, regulatory_type, is_deletable } = portfolio
  // Any transfer in this list keeps Hide out of the menu, even when the portfolio is used up.
  const transfers = useAppSelector((state) => getPortfolioISATransfersProgress(state, id))
  // Two flags in place of the section itself, with which a change of one portfolio would redraw all the cards.
  const isFirst = useAppSelector((state) => getSectionPortfolios(state, regulatory_type)[0]?.id === id)
  // A sole portfolio is first and last at once, so it gets neither move.
  const isLast = useAppSelector((state) => getSectionPortfolios(state, regulatory_type).at(-1)?.id === id)

  const movePortfolio = useMovePortfolio(portfolio)
  const hidePortfolio = useHidePortfolio(portfolio)
  const deletePortfolio = useDeletePortfolio(portfolio)

  // Hide and Delete never show together, because isUsedUp is false for a deletable portfolio. One
  // that has a balance and can't be deleted gets the moves at most.
  return useContextMenu([
    {
      title: 'Move portfolio up',
      icon: 'up',
      visible: !isFirst,
      act: () => movePortfolio('up'),
    },
    {
      title: 'Move portfolio down',
      icon: 'down',
      visible: !isLast,
      act: () => movePortfolio('down'),
    },
    {
      title: 'Hide',
      icon: 'eyeHidden',
      visible: isUsedUp(portfolio) && transfers.length === 0,
      act: hidePortfolio,
    },
    { title: 'Delete', icon: 'trash', visible: is_deletable, act: deletePortfolio },
  ])
}
