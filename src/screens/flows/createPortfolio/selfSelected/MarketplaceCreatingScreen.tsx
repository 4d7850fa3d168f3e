/*
 * Hands the route's params to useMarketplaceCreating and shows a loading overlay for as long as
 * that hook reports isCreating.
 */
import { LoadingOverlay } from '@/components'
import type { ScreenProps } from '@/services'
import { useMarketplaceCreating } from './useMarketplaceCreating'

export const MarketplaceCreatingScreen = ({ route }: ScreenProps<'MarketplaceCreatingScreen'>) => {
  const { isCreating } = useMarketplaceCreating(route.params)
  return <LoadingOverlay visible={isCreating} />
}
