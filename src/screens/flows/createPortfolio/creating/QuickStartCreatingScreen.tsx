/*
 * Covers the screen with a loader while `useQuickStartCreating` builds the portfolio described by
 * the route's parameters.
 */
import { LoadingOverlay } from '@/components'
import type { ScreenProps } from '@/services'
import { useQuickStartCreating } from './useQuickStartCreating'

export const QuickStartCreatingScreen = ({ route }: ScreenProps<'QuickStartCreatingScreen'>) => {
  const { isCreating } = useQuickStartCreating(route.params)
  return <LoadingOverlay visible={isCreating} />
}
