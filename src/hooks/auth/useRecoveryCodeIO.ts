import { Auth2FAApi } from '@/api'
import { useIO } from '../io/useIO'

/** The recovery phrase of the client who is signed in. */
export const useRecoveryCodeIO = () => {
  const { isIO, runIO } = useIO()
  return {
    isIO,
    generateRecoveryCodeIO: () => runIO(Auth2FAApi.generateRecoveryCode),
    /** While two-factor authentication is on. */
    confirmRecoveryCodeIO: (id: number) => runIO(() => Auth2FAApi.confirmRecoveryCode(id)),
    /** While it is being set up. */
    setupRecoveryCodeIO: (id: number) => runIO(() => Auth2FAApi.setupRecoveryCode(id)),
  }
}
