import { useRef, useState } from 'react'
import type { PromocodeBonus } from '@/api'
import { useCheckedForm } from '@/fields'
import { useAppSelector, useClientIO, useNotificationIO } from '@/hooks'
import { getPromocodeStatus } from '@/store'
import { getAppliedText } from './getAppliedText'

export interface PromocodeForm {
  promocode: string
}

export const useEnterPromocodeSheet = () => {
  const promocodeStatus = useAppSelector(getPromocodeStatus)
  const { isIO, applyPromocodeStatusIO, fetchPromocodeStatusIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()
  const [bonus, setBonus] = useState<PromocodeBonus['bonus']>()
  const { control, handleSubmit, setError, reset } = useCheckedForm<PromocodeForm>({ promocode: '' })
  const closings = useRef(0)

  const activate = async (values: PromocodeForm) => {
    const closedBefore = closings.current
    const { result, error } = await applyPromocodeStatusIO(values)
    if (error) {
      if (closings.current === closedBefore)
        setError('promocode', { type: 'pattern', message: error.message })
      return
    }
    setBonus(result?.bonus)
    fetchPromocodeStatusIO()
    fetchPanelsIO({ scope: 'CLIENT' })
  }

  const handleDismiss = () => {
    closings.current += 1
    reset()
  }

  return {
    isLoading: isIO,
    isAvailable: promocodeStatus === 'AVAILABLE',
    appliedText: getAppliedText(bonus),
    control,
    handleActivate: () => handleSubmit(activate)(),
    handleDismiss,
  }
}
