import { api, authApi } from '@/api'
import { getEndpoints, wait } from '@/services'
import { AppActions } from '@/store'
import { useAuthIO } from '../auth/useAuthIO'
import { useAppDispatch } from '../io/useAppDispatch'

/** Milliseconds after the sign-out, so that what still runs ends at the old address. */
const pause = 500

/** For developers: points the app at another platform, where nobody is signed in yet. */
export const useBaseURL = () => {
  const dispatch = useAppDispatch()
  const { logout } = useAuthIO()

  const change = async (override?: string) => {
    dispatch(AppActions.setBaseURL(override))
    await logout()
    await wait(pause)
    const address = override ?? getEndpoints().brimvale.baseURL
    authApi.setBaseURL(address)
    api.setBaseURL(address)
  }

  return { setBaseURL: (address: string) => change(address), resetBaseURL: () => change() }
}
