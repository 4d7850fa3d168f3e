/*
 * Lets the client search for a country and pick its dial code. `SearchSheet` gets the filter, the
 * row and the list settings from here; a chosen country is cut down to its two letters before it
 * goes to the owner, who has to look up the rest by them.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { SearchSheet } from '../../sheets/search/SearchSheet'
import type { DialCountry } from './countries'
import { searchCountries } from './countrySearch'
import { Flag } from './Flag'

type DialCodeSheetProps = {
  /**
   * Handed straight on to `SearchSheet`, so the owner controls that sheet itself.
   */
  ref?: Ref<BottomSheetHandle>
  /** Gets the country's two letters in lower case. */
  onSelectCountryCode: (iso2: string) => void
}

const { grid, margin } = Metrics
/**
 * Given to the list as the height of a row, so what `CountryRow` draws has to fit in it; that is
 * why a long name ends after two lines.
 */
const rowHeight = grid * 14

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    country: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    name: { flexShrink: 1 },
    dialCode: { minWidth: grid * 12, marginHorizontal: margin, color: colors.contentOnBackgroundMinor },
  })

const CountryRow = ({ iso2, name, dialCode }: DialCountry) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.row} testID={`country-${iso2}`}>
      <View style={styles.country}>
        <Flag iso2={iso2} />
        <Typography numberOfLines={2} lineHeight="small" style={styles.name}>
          {name}
        </Typography>
      </View>
      <Typography align="right" style={styles.dialCode}>{`+${dialCode}`}</Typography>
    </View>
  )
}

export const DialCodeSheet = ({ ref, onSelectCountryCode }: DialCodeSheetProps) => (
  <SearchSheet
    ref={ref}
    filter={searchCountries}
    onSelect={({ iso2 }: DialCountry) => onSelectCountryCode(iso2)}
    searchResultsListProps={{
      rowHeight,
      // Countries can share a dial code, as the United States and Canada share +1, so the key is
      // made of the letters.
      keyExtractor: ({ iso2 }: DialCountry) => `country-${iso2}`,
      renderItem: ({ item }: { item: DialCountry }) => <CountryRow {...item} />,
    }}
  />
)
