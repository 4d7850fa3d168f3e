/*
 * Draws one account type as a header, its cards and the rows for adding more. The cards come from
 * getSectionPortfolios, the same list that the card menus use for moving. The anchors and
 * highlights carry the names that the move hooks point out, so a name changed here must change
 * there too.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio, Wrapper } from '@/api'
import { ContextMenuModal } from '@/components'
import { useAppSelector } from '@/hooks'
import { isCash } from '@/store'
import { Metrics } from '@/theme'
import { Anchor, Card, Highlight } from '@/ui'
import { getCardAnchor } from '../card/getCardAnchor'
import { PortfolioCard } from '../card/PortfolioCard'
import { getSectionPortfolios } from '../getSectionPortfolios'
import { TourStop } from '../tour/Tour'
import { TransferRow } from '../transfers/TransferRow'
import { FirstPortfolioRow } from './FirstPortfolioRow'
import { SectionHeader } from './SectionHeader'
import { usePortfolioRegulatoryTypeMenu } from './usePortfolioRegulatoryTypeMenu'

const { grid, margin } = Metrics

/**
 * The halo's negative margin cancels its padding, grid * 2 each, so the cards keep their place.
 * The copy of the header in the menu takes no touches.
 */
const styles = StyleSheet.create({
  cards: { gap: margin },
  // The highlight reaches beyond the cards, which would otherwise hide it.
  halo: { margin: grid * -2, padding: grid * 2, borderRadius: grid * 4 },
  copy: { padding: margin, pointerEvents: 'none' },
})

/**
 * Only a cash card is a tour stop, under its anchor name such as add-GIA-cash. Other cards pass no
 * id, and TourStop then finds no text for them.
 */
const SectionCard = ({ portfolio }: { portfolio: Portfolio }) => (
  <Anchor name={getCardAnchor(portfolio)}>
    <Highlight id={`portfolio-${portfolio.id}`} style={styles.halo}>
      <TourStop id={isCash(portfolio) ? getCardAnchor(portfolio) : undefined}>
        <PortfolioCard portfolio={portfolio} />
      </TourStop>
    </Highlight>
  </Anchor>
)

/** The client's portfolios of one tax wrapper. A long press on the header moves them all. */
export const PortfolioSection = ({ type }: { type: Wrapper }) => {
  const portfolios = useAppSelector((state) => getSectionPortfolios(state, type))
  const { contextMenu, isContextMenuVisible, showContextMenu, hideContextMenu } =
    usePortfolioRegulatoryTypeMenu(type)
  // An empty section has no header either; for an ISA or a pension, Invitation can take its place.
  if (portfolios.length === 0) return null
  return (
    <Anchor name={`regulatory-type-${type}`}>
      <Highlight id={`regulatory-type-${type}`} style={styles.halo}>
        <SectionHeader type={type} onLongPress={showContextMenu} />
        <ContextMenuModal visible={isContextMenuVisible} menuItems={contextMenu} onCancel={hideContextMenu}>
          <Card contentStyle={styles.copy}>
            <SectionHeader type={type} />
          </Card>
        </ContextMenuModal>
        <View style={styles.cards}>
          {portfolios.map((portfolio) => (
            <SectionCard key={portfolio.id} portfolio={portfolio} />
          ))}
          <FirstPortfolioRow type={type} />
          {type !== 'GIA' && <TransferRow type={type} />}
        </View>
      </Highlight>
    </Anchor>
  )
}
