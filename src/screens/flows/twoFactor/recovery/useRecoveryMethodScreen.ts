import { useFlowReport } from '@/hooks'
import { useSinglePress } from '@/ui'

export const useRecoveryMethodScreen = () => {
  const report = useFlowReport('RecoveryMethodScreen')
  return {
    handleRecoveryCode: useSinglePress(() => report('next', { recoveryMethod: 'RECOVERY_CODE' })),
    handleSMS: useSinglePress(() => report('next', { recoveryMethod: 'SMS' })),
    handleCancel: () => report('cancel'),
  }
}
