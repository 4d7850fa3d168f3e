import { StyleSheet, View } from 'react-native'
import type { Wrapper } from '@/api'
import { ContextMenuModal } from '@/components'
import { isCash } from '@/store'
import { Metrics } from '@/theme'
import { Anchor, Card, Highlight } from '@/ui'
import { getCardAnchor } from '../card/getCardAnchor'
import { PortfolioCard } from '../card/PortfolioCard'
import { TourStop } from '../tour/Tour'
import { TransferRow } from '../transfers/TransferRow'
import { useSectionPortfolios } from '../useSectionPortfolios'
import { FirstPortfolioRow } from './FirstPortfolioRow'
import { SectionHeader } from './SectionHeader'
import { usePortfolioRegulatoryTypeMenu } from './usePortfolioRegulatoryTypeMenu'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  cards: { gap: margin },
  // Lights up around the cards: they would hide what lies under them.
  halo: { margin: grid * -2, padding: grid * 2, borderRadius: grid * 4 },
  copy: { padding: margin, pointerEvents: 'none' },
})

/** The client's portfolios of one tax wrapper. A long press on the header moves them all. */
export const PortfolioSection = ({ type }: { type: Wrapper }) => {
  const portfolios = useSectionPortfolios(type)
  const { contextMenu, isContextMenuVisible, showContextMenu, hideContextMenu } =
    usePortfolioRegulatoryTypeMenu(type)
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
            <Anchor key={portfolio.id} name={getCardAnchor(portfolio)}>
              <Highlight id={`portfolio-${portfolio.id}`} style={styles.halo}>
                <TourStop id={isCash(portfolio) ? getCardAnchor(portfolio) : undefined}>
                  <PortfolioCard portfolio={portfolio} />
                </TourStop>
              </Highlight>
            </Anchor>
          ))}
          <FirstPortfolioRow type={type} />
          {type !== 'GIA' && <TransferRow type={type} />}
        </View>
      </Highlight>
    </Anchor>
  )
}
