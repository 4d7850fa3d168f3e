import { useAppSelector, useFeatureToggle } from '@/hooks'
import { getSIPPProviders } from '@/store'

/** More don't fit in one row. */
const maxTiles = 3

/** The providers from whom a pension can be brought over. */
export const useOfferedProviders = () => {
  const providers = useAppSelector(getSIPPProviders)
  const isMultipleSIPPProvidersEnabled = useFeatureToggle('multiple-sipp-providers-transfer')
  const filteredProviders = isMultipleSIPPProvidersEnabled
    ? providers
    : providers.filter(({ name }) => (name ?? '').toLowerCase().includes('vanguard'))
  return {
    isMultipleSIPPProvidersEnabled,
    filteredProviders,
    hideProvidersBlock: filteredProviders.length === 0 || filteredProviders.length > maxTiles,
  }
}
