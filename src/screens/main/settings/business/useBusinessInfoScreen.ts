/*
 * Reads the company and the countries from the store, picks the current address, and adds a
 * refresh that fetches the company again.
 */
import { useAppSelector, useCompanyIO, useRefreshFetch } from '@/hooks'
import { getCurrentAddress } from '@/services'
import { getCompany, getCountries } from '@/store'

export const useBusinessInfoScreen = () => {
  const company = useAppSelector(getCompany)
  const countries = useAppSelector(getCountries)
  const { fetchCompanyIO } = useCompanyIO()
  const refresh = useRefreshFetch(fetchCompanyIO, 'business-info')
  // A company without addresses is treated as having an empty list.
  return { company, countries, companyAddress: getCurrentAddress(company?.addresses ?? []), ...refresh }
}
