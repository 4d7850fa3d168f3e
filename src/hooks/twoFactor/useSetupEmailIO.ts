import { Auth2FAApi } from '@/api'
import { useIO } from '../io/useIO'
import { showRefusal } from './showRefusal'

/** Has the platform mail the link that sets two-factor authentication up. */
export const useSetupEmailIO = () => {
  const { runIO } = useIO()
  return { sendSetupEmailIO: () => runIO(Auth2FAApi.setupEmail, { onFailure: showRefusal }) }
}
