/*
 * Joins a field that can't be typed in to the sheet that a press on it presents through a ref. The
 * chosen country goes straight to the owner and isn't kept here, so the field shows it once the
 * owner passes its id back.
 */
import type { ComponentProps } from 'react'
import { useRef } from 'react'
import type { Country } from '@/api'
import { useAppSelector } from '@/hooks'
import { getCountry } from '@/store'
import type { BottomSheetHandle } from '../sheets/bottomSheet/createSheetControl'
import { CountriesSheet } from '../sheets/countries/CountriesSheet'
import { PressableField } from './PressableField'

type CountryFieldProps = Omit<ComponentProps<typeof PressableField>, 'value' | 'onPress'> & {
  countryId?: number
  onSelectCountry: (country: Country) => void
  /** The sheet first opens with the chosen country's name as its search. */
  searchesChosen?: boolean
}

/** Shows a country, and opens the sheet that picks another. */
export const CountryField = ({
  countryId,
  onSelectCountry,
  searchesChosen = false,
  ...rest
}: CountryFieldProps) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Without an id, or with one the store doesn't find, the field is empty, and so is the sheet's
  // first search.
  const name = useAppSelector((state) => getCountry(state, countryId)?.country ?? '')
  return (
    <>
      <PressableField {...rest} value={name} onPress={() => sheetRef.current?.present()} />
      <CountriesSheet
        ref={sheetRef}
        initialCountry={searchesChosen ? name : ''}
        onSelectCountry={onSelectCountry}
      />
    </>
  )
}
