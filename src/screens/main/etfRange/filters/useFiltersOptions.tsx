/*
 * Builds the option lists for the asset class, dividend, ESG, hedging and provider filters. The
 * first four are constants made once on load, while the provider list is rebuilt from the store
 * inside the hook.
 */
import { StyleSheet, View } from 'react-native'
import type { AssetClass, Security } from '@/api'
import { investedClasses } from '@/components'
import { useAppSelector } from '@/hooks'
import type { FilterOption } from '@/sheets'
import { isAnyChosen } from '@/sheets'
import { getSecurityProviders } from '@/store'
import { Logo } from '@/ui'
import { featuredPartners } from './useFilters'

const logoSize = 36

const styles = StyleSheet.create({ noLogo: { width: logoSize } })

/**
 * One object shared by the dividend, ESG and hedging lists. Its null stands apart from false,
 * which is a real choice there ("No", "Unhedged").
 */
const any = { title: 'Any', value: null, compare: isAnyChosen }

const assetsClassOptions: FilterOption<AssetClass>[] = investedClasses.map(({ type, name }) => ({
  title: name,
  value: type,
}))

const dividendsTypeOptions: FilterOption<Security['dividends_type'] | null>[] = [
  { title: 'Accumulating of dividends', value: 'ACCUMULATING' },
  { title: 'Distributing of dividends', value: 'DISTRIBUTING' },
  any,
]

const esgOptions: FilterOption<boolean | null>[] = [
  { title: 'Yes', value: true },
  { title: 'No', value: false },
  any,
]

const hedgedOptions: FilterOption<boolean | null>[] = [
  { title: 'Currency-hedged', value: true },
  { title: 'Unhedged', value: false },
  any,
]

export const useFiltersOptions = () => {
  const providers = useAppSelector(getSecurityProviders)
  // The featured entry comes first and uses the same constant as the chip labels, so its value
  // finds its label. It has no logo; an empty view as wide as one, 36, keeps its title in line
  // with the others.
  const providersOptions: FilterOption<string>[] = [
    { title: featuredPartners, value: featuredPartners, leftPart: <View style={styles.noLogo} /> },
    ...providers.map(({ name, logo_uri }) => ({
      title: name,
      value: name,
      leftPart: <Logo uri={logo_uri} size={logoSize} />,
    })),
  ]
  return { assetsClassOptions, dividendsTypeOptions, esgOptions, hedgedOptions, providersOptions }
}
