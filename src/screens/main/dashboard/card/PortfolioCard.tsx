/*
 * Draws the same card content twice: once in the list, where a press opens the portfolio, and once
 * inside the context menu modal, as a copy without press handlers. The menu hook holds the
 * visibility, which a long press turns on and the modal's cancel turns off.
 */
import type { Portfolio } from '@/api'
import { ContextMenuModal, ManageTypeCard } from '@/components'
import { getPortfolioColor } from '@/store'
import { useTheme } from '@/theme'
import { PortfolioCardContent } from './PortfolioCardContent'
import { usePortfolioCard } from './usePortfolioCard'
import { usePortfolioCardMenu } from './usePortfolioCardMenu'

/** One portfolio on the dashboard. A long press offers to move, hide or delete it. */
export const PortfolioCard = ({ portfolio }: { portfolio: Portfolio }) => {
  const { handlePressPortfolio } = usePortfolioCard(portfolio)
  const { contextMenu, isContextMenuVisible, showContextMenu, hideContextMenu } =
    usePortfolioCardMenu(portfolio)
  // Worked out once, so that the card and its copy in the menu share one colour.
  const color = getPortfolioColor(portfolio, useTheme().theme)
  return (
    <>
      <ManageTypeCard
        color={color}
        onPress={handlePressPortfolio}
        onLongPress={showContextMenu}
        testID={`portfolio-${portfolio.id}`}
      >
        <PortfolioCardContent portfolio={portfolio} />
      </ManageTypeCard>
      <ContextMenuModal visible={isContextMenuVisible} menuItems={contextMenu} onCancel={hideContextMenu}>
        <ManageTypeCard color={color}>
          <PortfolioCardContent portfolio={portfolio} />
        </ManageTypeCard>
      </ContextMenuModal>
    </>
  )
}
