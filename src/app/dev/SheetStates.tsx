/*
 * Draws a button for each entry of `names` and mounts the nine sheets beside them. A press looks
 * up the sheet's handle in the `sheets` ref by name and presents it, so the name given to `hold`
 * must be the same as the one in `names`. What is picked in the search, variants and address
 * sheets goes to `chosen`, which is drawn below the buttons.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Help } from '@/components'
import { frequencyItems, getAddressString } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import {
  AddressListSheet,
  BottomSheet,
  HelperSheet,
  InfoSheet,
  SearchSheet,
  TemporaryBlockedSheet,
  VariantsSheet,
} from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button } from '@/ui'
import { Group } from './Group'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ row: { marginHorizontal: margin }, text: { margin } })

const countries = ['Austria', 'Belgium', 'Finland', 'France', 'Germany', 'Iceland', 'Ireland', 'Norway']
/**
 * Matches anywhere in the name, whatever the case: "LAND" gives Finland, Iceland and Ireland. An
 * empty query gives all eight, since every string includes the empty one.
 */
const findCountries = (query: string) =>
  countries.filter((name) => name.toLowerCase().includes(query.toLowerCase()))

/** Longer than a small screen. */
const drawExplanation = () =>
  Array.from({ length: 12 }, (_, index) => `${index + 1}. A fund that trades like a share`).map((line) => (
    <Typography key={line}>{line}</Typography>
  ))

/**
 * Each name is a button's title, its React key and the key of a handle, so it must be unique: two
 * sheets of one name would share an entry, and only the handle stored last could be presented.
 */
const names = [
  'Content height',
  'Three quarters',
  'Colour',
  'Search',
  'Variants',
  'Address',
  'Help',
  'Information',
  'Blocked',
]

export const SheetStates = () => {
  // A ref rather than state, since nothing that is drawn depends on the handles and storing one
  // mustn't cause a render.
  const sheets = useRef<Record<string, BottomSheetHandle | null>>({})
  const [chosen, setChosen] = useState('')
  // Each call makes a new function, and when a ref callback changes between renders React calls
  // the old one with null before the new one gets the handle. An entry can thus be null, which the
  // `?.` of the press allows for.
  const hold = (name: string) => (handle: BottomSheetHandle | null) => {
    sheets.current[name] = handle
  }
  return (
    <>
      <Group title="Each button opens its sheet">
        {names.map((name) => (
          <Button
            key={name}
            title={name}
            type="outline"
            size="small"
            onPress={() => sheets.current[name]?.present()}
          />
        ))}
        <Typography testID="chosen">{chosen}</Typography>
      </Group>
      <BottomSheet
        ref={hold('Content height')}
        height="CONTENT_HEIGHT"
        headerProps={{ title: 'Content height', hasCancel: true }}
      >
        <Typography style={styles.text}>As high as this text.</Typography>
      </BottomSheet>
      <BottomSheet
        ref={hold('Three quarters')}
        height="75%"
        headerProps={{ title: 'Three quarters', hasCancel: true, rightPartText: 'Close' }}
      />
      <BottomSheet
        ref={hold('Colour')}
        type="color"
        enablePanDownToClose={false}
        headerProps={{ title: 'Colour', hasCancel: true }}
      />
      <SearchSheet
        ref={hold('Search')}
        placeholder="Country"
        filter={findCountries}
        onSelect={setChosen}
        searchResultsListProps={{
          rowHeight: grid * 12,
          // A country stands once in `countries`, so its name can be the key.
          keyExtractor: (name) => name,
          renderItem: ({ item }) => <Typography style={styles.row}>{item}</Typography>,
        }}
      />
      <VariantsSheet
        ref={hold('Variants')}
        title="Select frequency"
        height="CONTENT_HEIGHT"
        variants={frequencyItems}
        onSelect={({ name }) => setChosen(name)}
      />
      <AddressListSheet
        ref={hold('Address')}
        postcode="SW1A 1AA"
        onSelectAddress={(address) => setChosen(getAddressString(address, []))}
      />
      <HelperSheet ref={hold('Help')} title="What is an ETF?" content={drawExplanation} />
      <InfoSheet
        ref={hold('Information')}
        headerTitle="ISA Transfer progress"
        contentTitle="Northlight"
        contentSubtitle="ACC-4471"
      >
        <Help title="On top" content={() => <Typography>The sheet below stays open.</Typography>} />
      </InfoSheet>
      <TemporaryBlockedSheet ref={hold('Blocked')} title="New Managed portfolios are temporarily unavailable">
        <Typography align="center">Please try again in a few weeks.</Typography>
      </TemporaryBlockedSheet>
    </>
  )
}
