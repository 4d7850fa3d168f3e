/*
 * Gives the phone screen the owner from the store, a reload of the contacts, and a press that
 * starts the edit flow with PhoneScreen as its start screen.
 */
import { loadForPress, useAppDispatch, useAppSelector, useContactIO } from '@/hooks'
import { getOwner, NavigationActions } from '@/store'

export const usePhone = () => {
  const dispatch = useAppDispatch()
  const { isIO, fetchContactsIO } = useContactIO()
  return {
    owner: useAppSelector(getOwner),
    isRefreshing: isIO,
    handleRefresh: () => loadForPress(fetchContactsIO),
    handleEditPhone: () =>
      dispatch(
        NavigationActions.setFlow({
          flowName: 'client-edit-phone',
          parameters: { startScreen: 'PhoneScreen' },
        }),
      ),
  }
}
