/*
 * Turns the caller's filter state into the data for the filter chips, and merges a changed filter
 * back into it. Names and labels come from a fixed table, except that a chosen provider is looked
 * up in the store for its name and logo. The hook keeps no state of its own: the merged result
 * goes out through onFiltersStateChange and returns as filtersState.
 */
import type { CollectionFilter, SecurityFilters } from '@/api'
import { getChoiceName, useAppSelector } from '@/hooks'
import { getSecurityProviders } from '@/store'

export interface FiltersProps {
  /** The chips to show, in their order. */
  enabledFilters?: readonly CollectionFilter[]
  filtersState: SecurityFilters
  onFiltersStateChange: (filters: SecurityFilters) => void
}

/** An option of the provider filter. The platform knows which providers it stands for. */
export const featuredPartners = 'Featured partners'

/**
 * Both directions of an ordering share a label: 'ter' and '-ter' read "TER", and only getDirection
 * tells them apart.
 */
const chips: Record<CollectionFilter, { name: string; labels: Record<string, string> }> = {
  ordering: {
    name: 'Sort',
    labels: { ter: 'TER', '-ter': 'TER', estimated_yield: 'Yield', '-estimated_yield': 'Yield' },
  },
  asset_class: {
    name: 'Asset class',
    labels: { STOCK: 'Equities', BOND: 'Bonds', ALTERNATIVE: 'Alternatives' },
  },
  dividends_type: { name: 'Acc / Dist', labels: { ACCUMULATING: 'Acc', DISTRIBUTING: 'Yield' } },
  provider: { name: 'Provider', labels: { [featuredPartners]: featuredPartners } },
  hedged: { name: '£ Hedged', labels: { true: '£ Hedged', false: 'Unhedged' } },
  esg: { name: 'ESG', labels: { true: 'ESG', false: 'No ESG' } },
}

/**
 * Looks at the first entry alone: ['-ter'] gives 'DESC', ['ter'] gives 'ASC', and an empty or
 * undefined list gives undefined.
 */
const getDirection = ([ordering]: SecurityFilters['ordering'] = []) => {
  if (!ordering) return undefined
  return ordering.startsWith('-') ? ('DESC' as const) : ('ASC' as const)
}

/** What the chips say. A key that the app doesn't know gets none: a collection's come from the platform. */
export const useFilters = ({ enabledFilters = [], filtersState, onFiltersStateChange }: FiltersProps) => {
  const providers = useAppSelector(getSecurityProviders)
  // A first choice that matches no stored name leaves this undefined; the chip then uses the fixed
  // labels, which cover featuredPartners.
  const provider = providers.find(({ name }) => name === filtersState.provider?.[0])

  const describe = (key: CollectionFilter) => {
    const { name, labels } = chips[key]
    const chosen = key === 'provider' ? provider : undefined
    return {
      key,
      name,
      selectedName: getChoiceName(name, filtersState[key], chosen ? { [chosen.name]: chosen.name } : labels),
      value: key === 'ordering' ? getDirection(filtersState.ordering) : undefined,
      logo: chosen?.logo_uri,
    }
  }
  // The filter has to run before describe, which would throw when it destructures the missing
  // entry of an unknown key.
  return {
    filters: enabledFilters.filter((key) => key in chips).map(describe),
    // A shallow merge: { esg: [] } empties esg and keeps the other filters, but a list that is
    // passed replaces the old one whole.
    handleFilterChange: (change: SecurityFilters) => onFiltersStateChange({ ...filtersState, ...change }),
  }
}
