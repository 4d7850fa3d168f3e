/*
 * Gives a search over the countries in the store, matched by their "country" field.
 */
import { useAppSelector } from '@/hooks'
import { getCountries } from '@/store'
import { searchByCountries } from '../../fields/phone/countrySearch'

export const useCountrySearch = () => {
  const countries = useAppSelector(getCountries)
  return { searchCountries: (query: string) => searchByCountries(countries, query, 'country') }
}
