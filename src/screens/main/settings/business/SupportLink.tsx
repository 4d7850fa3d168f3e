import { useAppDispatch } from '@/hooks'
import { NavigationActions } from '@/store'
import { ActionText } from '../ActionText'

/** A company's details are changed by the help desk. */
export const SupportLink = () => {
  const dispatch = useAppDispatch()
  return (
    <ActionText
      title="Email us to change your information"
      onPress={() => dispatch(NavigationActions.setFlow({ flowName: 'client-support' }))}
    />
  )
}
