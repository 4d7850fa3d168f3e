import type { ReactNode } from 'react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Equity, SharingData, Slice } from '@/api'
import {
  CompositionChart,
  FirstRows,
  HoldingsChart,
  HoldingTargetCard,
  investedClasses,
  SectionHeadline,
  SliceTargetCard,
} from '@/components'
import { toNumber } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { HoldingListSheet } from '@/sheets'
import { Metrics } from '@/theme'

type Shares = { equityTypes: SharingData['equity_types'] }

const styles = StyleSheet.create({ section: { gap: Metrics.grid * 3 } })

/** The asset classes. The children stand under "Equities". */
const Sections = ({ equityTypes, children }: Shares & { children: ReactNode }) =>
  investedClasses.map(({ type, name }) => (
    <View key={type} style={styles.section}>
      <SectionHeadline title={name} actual={equityTypes[type]} />
      {type === 'STOCK' && children}
    </View>
  ))

/** The regions of an outline, or its sectors. */
export const AnalyticsCompositionSummary = ({
  label,
  items,
  equityTypes,
}: Shares & { label: string; items: Slice[] }) => (
  <>
    <CompositionChart
      title={label}
      items={items.map(({ name, color, target_weight }) => ({ name, color, value: toNumber(target_weight) }))}
    />
    <Sections equityTypes={equityTypes}>
      {items.map((slice) => (
        <SliceTargetCard key={slice.id} slice={slice} />
      ))}
    </Sections>
  </>
)

/** The companies of an outline. */
export const AnalyticsEquitySummary = ({ items, equityTypes }: Shares & { items: Equity[] }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  return (
    <>
      <HoldingsChart count={items.length} equities={equityTypes.STOCK} />
      <Sections equityTypes={equityTypes}>
        <FirstRows
          rows={items}
          limit={50}
          renderRow={(holding) => <HoldingTargetCard holding={holding} />}
          onShowAll={() => sheetRef.current?.present()}
        />
      </Sections>
      <HoldingListSheet ref={sheetRef} values={items} review />
    </>
  )
}
