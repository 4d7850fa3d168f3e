/*
 * Builds the long-press menu of a section header and carries out its moves. A move reorders the
 * account types, updates the portfolios in the store, points out the section and then sends the
 * new order through usePortfolioPropertiesIO.
 */
import type { DisplaySettings, Wrapper } from '@/api'
import { haptics } from '@/device'
import { useAppSelector, useAppStore, usePortfolioPropertiesIO } from '@/hooks'
import { NotificationService } from '@/services'
import {
  getClient,
  getPortfolios,
  getRegulatoryTypesPositions,
  isClientBusiness,
  PortfolioActions,
  trackActivity,
} from '@/store'
import type { Direction } from '../arrange'
import { moveEntry } from '../arrange'
import { useContextMenu } from '../useContextMenu'
import { usePointOut } from '../usePointOut'
import { sectionTitles } from './sectionTitles'

/** Moves all portfolios of a wrapper at once. The wrapper's place is stored with each portfolio. */
export const usePortfolioRegulatoryTypeMenu = (type: Wrapper) => {
  const { dispatch, getState } = useAppStore()
  const { changePortfoliosDisplaySettingsIO } = usePortfolioPropertiesIO()
  const pointOut = usePointOut()
  const order = useAppSelector(getRegulatoryTypesPositions)
  const isBusiness = isClientBusiness(useAppSelector(getClient))

  const moveSection = (direction: Direction) => {
    const moved = moveEntry(order, order.indexOf(type), direction)
    // Portfolios of the other types are rewritten too, since moving one section shifts another. If
    // moved is ISA, GIA, SIPP, then ISA portfolios get 0, GIA ones 1 and SIPP ones 2.
    for (const { id: portfolioId, regulatory_type, display } of getPortfolios(getState())) {
      const portfolioDisplay = { ...display, regulatory_type_position: moved.indexOf(regulatory_type) }
      dispatch(PortfolioActions.setPortfolioDisplay({ portfolioId, portfolioDisplay }))
    }
    const name = `regulatory-type-${type}`
    // The message is handed to pointOut as a callback, whereas useMovePortfolio shows its own
    // before pointing out.
    pointOut({ anchor: name, highlightId: name }, () =>
      NotificationService.showSuccess(`"${sectionTitles[type]}" moved ${direction}`),
    )
    dispatch(trackActivity())
    // The store keeps the place with each portfolio, but this call sends it once per type and
    // leaves portfolios empty.
    const regulatory_types: DisplaySettings['regulatory_types'] = {}
    moved.forEach((wrapper, position) => {
      regulatory_types[wrapper] = { position }
    })
    changePortfoliosDisplaySettingsIO({ displaySettings: { regulatory_types, portfolios: {} } })
  }

  // A business gets neither move, and the sections at the ends lack the one that leads nowhere.
  const { showContextMenu, ...menu } = useContextMenu([
    {
      title: 'Move account up',
      icon: 'up',
      visible: !isBusiness && order[0] !== type,
      act: () => moveSection('up'),
    },
    {
      title: 'Move account down',
      icon: 'down',
      visible: !isBusiness && order.at(-1) !== type,
      act: () => moveSection('down'),
    },
  ])
  const handleLongPress = () => {
    haptics.select()
    showContextMenu?.()
  }
  // Stays undefined when useContextMenu gives no opener, so a header without a menu has no long
  // press and no haptic feedback.
  return { ...menu, showContextMenu: showContextMenu && handleLongPress }
}
