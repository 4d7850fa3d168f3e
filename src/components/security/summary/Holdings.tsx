import { useRef } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useHoldingFiltration } from '@/hooks'
import { toFinite } from '@/services'
import { Metrics, useTheme } from '@/theme'
import type { BottomSheetHandle } from '../../../sheets/bottomSheet/createSheetControl'
import { HoldingListSheet } from '../../../sheets/portfolio/HoldingListSheet'
import { Button } from '../../../ui/Button'
import { HoldingCard } from '../../holding/HoldingCard'
import { HoldingSearch } from '../../holding/HoldingSearch'
import { NoHoldings } from '../../holding/NoHoldings'
import type { Pane } from './Pane'

const { grid, margin } = Metrics

const limit = 5

const styles = StyleSheet.create({ pane: { gap: grid * 3 }, search: { marginHorizontal: -margin } })

/** The first companies of an ETF that fit the search; a sheet lists them all. */
export const Holdings = ({ securityId, review, onHoldingPress }: Pane & { review?: boolean }) => {
  const { stock } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  const filtration = useHoldingFiltration({ type: 'security', analyticSubjectId: securityId })
  const { foundHoldings, isSearchEnabled, isFilterEnabled } = filtration

  const showAll = () => {
    Keyboard.dismiss()
    sheetRef.current?.present()
  }
  return (
    <View style={styles.pane}>
      <HoldingSearch filtration={filtration} style={styles.search} />
      {(isSearchEnabled || isFilterEnabled) && foundHoldings.length === 0 && <NoHoldings />}
      {foundHoldings.slice(0, limit).map(({ id, name, logo, actual_weight, target_weight }) => (
        <HoldingCard
          key={id}
          name={name}
          logo={logo}
          isEmptyLogoVisible
          color={stock}
          actual={toFinite(actual_weight)}
          target={toFinite(target_weight)}
          onPress={onHoldingPress && (() => onHoldingPress(id, 'HOLDING'))}
        />
      ))}
      {foundHoldings.length > limit && (
        <Button title={`Show all ${foundHoldings.length}`} type="outline" block onPress={showAll} />
      )}
      <HoldingListSheet
        ref={sheetRef}
        isSearchMode
        type="security"
        analyticSubjectId={securityId}
        filterValues={filtration.filterValues}
        review={review}
        onHoldingPress={onHoldingPress}
      />
    </View>
  )
}
