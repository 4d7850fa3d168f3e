/*
 * Lists the companies as cards, up to a limit, and from that limit on offers the full list in a
 * sheet. Cards and sheet share `openHolding`, so a press in either place opens the same details.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Equity } from '@/api'
import { EquityCard } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { HoldingListSheet } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button } from '@/ui'
import { EmptyPortfolio } from './EmptyPortfolio'
import { ReviewLabels } from './ReviewLabels'
import type { ReviewTab } from './ReviewTab'

const { grid } = Metrics

/**
 * Caps the cards drawn in the page: of 120 companies the first 50 get a card, and the button reads
 * "Show all 120".
 */
const limit = 50

const styles = StyleSheet.create({
  list: { gap: grid * 3 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
})

/** The companies behind the ETFs. */
export const Holdings = ({
  items = [],
  portfolioId,
  isNewPortfolio,
  handleOpenDraftHolding,
}: ReviewTab<Equity>) => {
  const listSheetRef = useRef<BottomSheetHandle>(null)
  // Adds the kind and the portfolio to the bare id that a card or the sheet hands over.
  const openHolding = (holdingId: number) =>
    handleOpenDraftHolding({ holdingId, type: 'HOLDING', portfolioId })
  // Must stay below `useRef`: hooks have to run in the same order when the items arrive later.
  if (items.length === 0) return <EmptyPortfolio />
  // For a new portfolio each card gets a copy without the current target, so the equity in `items`
  // stays unchanged.
  return (
    <View style={styles.list}>
      <View style={styles.heading}>
        <Typography size={14} lineHeight="small">{`${items.length} Equities`}</Typography>
        <ReviewLabels isNewPortfolio={isNewPortfolio} />
      </View>
      {items.slice(0, limit).map((equity) => (
        <EquityCard
          key={equity.id}
          equity={isNewPortfolio ? { ...equity, current_target_weight: undefined } : equity}
          review
          onPress={openHolding}
        />
      ))}
      {items.length >= limit && (
        <>
          <Button
            title={`Show all ${items.length}`}
            type="outline"
            block
            onPress={() => listSheetRef.current?.present()}
          />
          <HoldingListSheet ref={listSheetRef} values={items} review onHoldingPress={openHolding} />
        </>
      )}
    </View>
  )
}
