/*
 * Turns each choice into a 'next' report that carries its recoveryMethod.
 */
import { useFlowReport } from '@/hooks'

export const useRecoveryMethodScreen = () => {
  const report = useFlowReport('RecoveryMethodScreen')
  return {
    handleRecoveryCode: () => report('next', { recoveryMethod: 'RECOVERY_CODE' }),
    handleSMS: () => report('next', { recoveryMethod: 'SMS' }),
    handleCancel: () => report('cancel'),
  }
}
