import { useNavigation } from '@react-navigation/native'
import type { Portfolio } from '@/api'
import { useAppDispatch, useBeginEditing, useEditRestriction } from '@/hooks'
import { NavigationActions } from '@/store'

const flowName = 'portfolio-edit-diy-weights'

/** Starts editing the target weights, unless an order of the whole portfolio still goes by the old ones. */
export const useEditWeights = ({ id: portfolioId }: Portfolio) => {
  const dispatch = useAppDispatch()
  const beginEditing = useBeginEditing(portfolioId)
  const checkRestriction = useEditRestriction()
  const navigation = useNavigation()

  return async () => {
    const { result: isRestricted, error } = await checkRestriction(portfolioId)
    if (error || !navigation.isFocused()) return
    if (!isRestricted) return beginEditing(flowName)
    dispatch(NavigationActions.setFlow({ flowName, event: 'FAILED', parameters: { portfolioId } }))
  }
}
