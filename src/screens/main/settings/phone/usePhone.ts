import { useAppDispatch, useAppSelector, useContactIO } from '@/hooks'
import { getOwner, NavigationActions } from '@/store'

export const usePhone = () => {
  const dispatch = useAppDispatch()
  const { isIO, fetchContactsIO } = useContactIO()
  return {
    owner: useAppSelector(getOwner),
    isRefreshing: isIO,
    handleRefresh: fetchContactsIO,
    handleEditPhone: () =>
      dispatch(
        NavigationActions.setFlow({
          flowName: 'client-edit-phone',
          parameters: { startScreen: 'PhoneScreen' },
        }),
      ),
  }
}
