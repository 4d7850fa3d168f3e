import { useFlowReport } from '@/hooks'
import { LogoutWarning } from './LogoutWarning'

/** The client wants to log out without setting up another way to sign in. */
export const LogoutWarningScreen = () => {
  const report = useFlowReport('LogoutWarningScreen')
  return <LogoutWarning onCancel={() => report('skip')} onSecure={() => report('back')} />
}
