import { useAppSelector } from '@/hooks'
import { getDraftPortfolio, getSecuritiesById } from '@/store'
import { useTheme } from '@/theme'
import { getAssetClasses } from './getAssetClasses'

export const useAnalyticsBar = () => {
  const { stock, bond, alternative } = useTheme().theme.colors
  const colors = { STOCK: stock, BOND: bond, ALTERNATIVE: alternative }
  const draft = useAppSelector(getDraftPortfolio)
  const securities = useAppSelector(getSecuritiesById)
  return getAssetClasses(draft, securities).map((item) => ({ ...item, color: colors[item.type] }))
}
