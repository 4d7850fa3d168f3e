import { Auth2FAApi } from '@/api'
import { useIO } from '../io/useIO'

/** Has the platform mail the link that sets two-factor authentication up. */
export const useSetupEmailIO = () => {
  const { runIO } = useIO()
  return { sendSetupEmailIO: () => runIO(Auth2FAApi.setupEmail) }
}
