/*
 * Lets the user narrow a list of holdings by a text and by region or sector. The state lives in
 * the `filtration` that the caller passes in: the field, the chips and the sheets read from it and
 * report back to it. This component itself keeps just the refs by which a chip opens its sheet.
 */
import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Keyboard, StyleSheet, View } from 'react-native'
import type { HoldingFiltration } from '@/hooks'
import { Metrics } from '@/theme'
import { SearchField } from '../../fields/search/SearchField'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { FilterSheet } from '../../sheets/choice/FilterSheet'
import { Filter } from '../filter/Filter'
import { FilterRow } from '../filter/FilterRow'

interface HoldingSearchProps {
  filtration: HoldingFiltration
  inBottomSheet?: boolean
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ field: { marginHorizontal: Metrics.margin } })

/** The search field and the chips over a list of holdings. It keeps the screen's margins itself. */
export const HoldingSearch = ({ filtration, inBottomSheet, style }: HoldingSearchProps) => {
  const { searchQuery, setSearchQuery, filters, filterValues, regionOptions, sectorOptions } = filtration
  // Both sheets stay mounted below, and these refs are null until they are, hence the optional
  // call in `open`.
  const regionSheet = useRef<BottomSheetHandle>(null)
  const sectorSheet = useRef<BottomSheetHandle>(null)

  const open = (key: 'region' | 'sector') => {
    // The keyboard may still be up from the search field, and would share the screen with the
    // sheet.
    Keyboard.dismiss()
    const sheet = key === 'region' ? regionSheet.current : sectorSheet.current
    sheet?.present()
  }
  // A chip counts as selected when its `selectedName` isn't null, and then shows that instead of
  // its own name. The filter handlers are called with their key while rendering, and what they
  // return is the callback.
  return (
    <View style={style}>
      <SearchField
        inBottomSheet={inBottomSheet}
        returnKeyType="search"
        value={searchQuery}
        onChangeText={setSearchQuery}
        style={styles.field}
      />
      <FilterRow>
        {filters.map(({ key, name, selectedName }) => (
          <Filter
            key={key}
            title={selectedName ?? name}
            isSelected={selectedName !== null}
            onSelect={() => open(key)}
            onReset={filtration.handleFilterReset(key)}
          />
        ))}
      </FilterRow>
      <FilterSheet
        ref={regionSheet}
        title="Region"
        type="checkbox"
        options={regionOptions}
        selectedValues={filterValues.region}
        onSelect={filtration.handleFilterSelect('region')}
      />
      <FilterSheet
        ref={sectorSheet}
        title="Sector"
        type="checkbox"
        options={sectorOptions}
        selectedValues={filterValues.sector}
        onSelect={filtration.handleFilterSelect('sector')}
      />
    </View>
  )
}
