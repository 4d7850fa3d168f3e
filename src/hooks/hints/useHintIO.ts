import { HintApi } from '@/api'
import { HintActions, loadHints } from '@/store'
import { messageError } from '../io/messageError'
import { useIO } from '../io/useIO'

type HintChange = Parameters<typeof HintApi.updateHint>[0]

/** Which of the one-time hints the client has seen. */
export const useHintIO = () => {
  const { isIO, runIO, runLoad } = useIO(messageError)

  const fetchHintsIO = () => runLoad(loadHints, undefined)

  /** Notes in silence what nobody has pressed for. If that fails, the tips come again at the next visit. */
  const updateHintIO = (fields: HintChange) =>
    runIO(() => HintApi.updateHint(fields), {
      showError: false,
      store: () => HintActions.markHint(fields),
      thenReload: fetchHintsIO,
    })

  return { isIO, fetchHintsIO, updateHintIO }
}
