/*
 * Turns both buttons into flow reports; no request starts here.
 */
import { useFlowReport } from '@/hooks'

export const useSetup2FAMailScreen = () => {
  const report = useFlowReport('Setup2FAMailScreen')
  return { handleCancel: () => report('cancel'), handleEmail: () => report('next') }
}
