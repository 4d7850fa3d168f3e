/*
 * Shows a row of chips, one for each filter that useFilters returns, and mounts a sheet for each
 * of them. A press on a chip opens its sheet through a stored handle; a choice there, or a reset
 * on the chip, goes through handleFilterChange. The selected values come back in through the
 * props, so chips and sheets show the same state.
 */
import type { ReactElement } from 'react'
import { Fragment, useRef } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import type { CollectionFilter } from '@/api'
import { Filter, FilterRow, HelpHeading, Sort } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { FilterSheet, SortSheet } from '@/sheets'
import { Logo } from '@/ui'
import type { FiltersProps } from './useFilters'
import { useFilters } from './useFilters'
import { useFiltersHelpContent } from './useFiltersHelpContent'
import { useFiltersOptions } from './useFiltersOptions'

const styles = StyleSheet.create({ logo: { borderRadius: 3 } })

/** The chips over a list of ETFs, with their sheets. Its owner keeps the filters. */
export const SecurityFiltersBlock = (props: FiltersProps) => {
  const { filtersState } = props
  const { filters, handleFilterChange } = useFilters(props)
  const options = useFiltersOptions()
  const help = useFiltersHelpContent()
  // Sheets are opened by calling their handle, not by a prop. A ref holds the handles because
  // storing one needs no new render.
  const handles = useRef<Partial<Record<CollectionFilter, BottomSheetHandle | null>>>({})

  // Makes the ref callback for one key. React calls it with the handle on mounting and with null
  // on unmounting, so an entry never keeps the handle of a sheet that is gone.
  const hold = (key: CollectionFilter) => (handle: BottomSheetHandle | null) => {
    handles.current[key] = handle
  }
  // The keyboard of a search field may still be up, and is dismissed first so that it doesn't
  // compete with the sheet for the screen. A key without a mounted sheet does nothing.
  const open = (key: CollectionFilter) => {
    Keyboard.dismiss()
    handles.current[key]?.present()
  }
  // A chip without its sheet doesn't compile.
  const sheets: Record<CollectionFilter, ReactElement> = {
    ordering: (
      <SortSheet
        ref={hold('ordering')}
        selectedValues={filtersState.ordering}
        onSelect={(ordering) => handleFilterChange({ ordering })}
      />
    ),
    asset_class: (
      <FilterSheet
        ref={hold('asset_class')}
        title="Asset class"
        type="checkbox"
        isAutoHeight
        options={options.assetsClassOptions}
        selectedValues={filtersState.asset_class}
        onSelect={(asset_class) => handleFilterChange({ asset_class })}
      />
    ),
    dividends_type: (
      <FilterSheet
        ref={hold('dividends_type')}
        title="Acc / Dist"
        isAutoHeight
        HeaderComponent={<HelpHeading title="Dividends" content={help.dividendsTypeHelpContent} />}
        options={options.dividendsTypeOptions}
        selectedValues={filtersState.dividends_type}
        onSelect={(dividends_type) => handleFilterChange({ dividends_type })}
      />
    ),
    esg: (
      <FilterSheet
        ref={hold('esg')}
        title="ESG"
        isAutoHeight
        HeaderComponent={<HelpHeading title="ESG" content={help.esgHelpContent} />}
        options={options.esgOptions}
        selectedValues={filtersState.esg}
        onSelect={(esg) => handleFilterChange({ esg })}
      />
    ),
    hedged: (
      <FilterSheet
        ref={hold('hedged')}
        title="£ Hedged"
        isAutoHeight
        HeaderComponent={<HelpHeading title="Hedged" content={help.hedgedHelpContent} />}
        options={options.hedgedOptions}
        selectedValues={filtersState.hedged}
        onSelect={(hedged) => handleFilterChange({ hedged })}
      />
    ),
    provider: (
      <FilterSheet
        ref={hold('provider')}
        title="Select Provider"
        options={options.providersOptions}
        selectedValues={filtersState.provider}
        onSelect={(provider) => handleFilterChange({ provider })}
      />
    ),
  }
  // Only the sheets of the returned filters are mounted, although all the elements are built
  // above. They stand outside the row, and the fragment gives each its key.
  return (
    <>
      {filters.length > 0 && (
        <FilterRow>
          {filters.map(({ key, name, selectedName, value, logo }) => {
            // A chip bears the name of its selection, or the filter's own name while that is null.
            // With a null selectedName and the name "ESG" it reads "ESG" and is not selected.
            const chip = {
              title: selectedName ?? name,
              onSelect: () => open(key),
              // Sends a change for this key alone; undefined is the value that stands for no
              // choice.
              onReset: () => handleFilterChange({ [key]: undefined }),
            }
            // Ordering has a chip of its own kind, which takes the value itself and has neither a
            // selected state nor a logo.
            return key === 'ordering' ? (
              <Sort key={key} {...chip} value={value} />
            ) : (
              <Filter
                key={key}
                {...chip}
                isSelected={selectedName !== null}
                leftPart={logo ? <Logo uri={logo} size={16} style={styles.logo} /> : undefined}
              />
            )
          })}
        </FilterRow>
      )}
      {filters.map(({ key }) => (
        <Fragment key={key}>{sheets[key]}</Fragment>
      ))}
    </>
  )
}
