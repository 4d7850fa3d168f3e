import { useAppDispatch } from '@/hooks'
import { AppActions } from '@/store'
import { useAnchorProvider } from '@/ui'

/** Milliseconds in which the new order gets laid out. */
const layoutTime = 250

type Place = { anchor: string; highlightId: string; shouldScrollOnlyInvisible?: boolean }

/** Shows the client where something on the dashboard has gone. */
export const usePointOut = () => {
  const dispatch = useAppDispatch()
  const { scrollToAnchor } = useAnchorProvider('dashboard')
  return ({ anchor, highlightId, shouldScrollOnlyInvisible }: Place, onShown?: () => void) =>
    setTimeout(() => {
      dispatch(AppActions.highlight({ highlightId }))
      scrollToAnchor({ name: anchor, shouldScrollOnlyInvisible })
      onShown?.()
    }, layoutTime)
}
