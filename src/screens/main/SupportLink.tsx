import { useAppDispatch } from '@/hooks'
import { NavigationActions } from '@/store'
import { ActionText } from './ActionText'

/** For the details that only the help desk changes. */
export const SupportLink = () => {
  const dispatch = useAppDispatch()
  return (
    <ActionText
      title="Email us to change your information"
      onPress={() => dispatch(NavigationActions.setFlow({ flowName: 'client-support' }))}
    />
  )
}
