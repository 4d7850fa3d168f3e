/*
 * Runs the promo code sheet: a press validates the form, applies the code, and then either puts
 * the error on the field or keeps the bonus and refetches the status and the panels. The bonus
 * feeds the sentence about the result.
 */
import { useRef, useState } from 'react'
import type { PromocodeBonus } from '@/api'
import { useCheckedForm } from '@/fields'
import { useAppSelector, useBusyPress, useClientIO, useNotificationIO } from '@/hooks'
import { getPromocodeStatus } from '@/store'
import { getAppliedText } from './getAppliedText'

export interface PromocodeForm {
  promocode: string
}

export const useEnterPromocodeSheet = () => {
  const promocodeStatus = useAppSelector(getPromocodeStatus)
  const { applyPromocodeStatusIO, fetchPromocodeStatusIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()
  const [bonus, setBonus] = useState<PromocodeBonus['bonus']>()
  const { control, handleSubmit, setError, reset } = useCheckedForm<PromocodeForm>({ promocode: '' })
  // Counts dismissals. It is a ref, so a request that is still running reads the current count,
  // not the one of its own render.
  const closings = useRef(0)

  const activation = useBusyPress(async (values: PromocodeForm) => {
    const closedBefore = closings.current
    const { result, error } = await applyPromocodeStatusIO(values)
    if (error) {
      // An error that comes after a dismissal is dropped, since the form has been reset: a request
      // begun at 0 finds 1.
      if (closings.current === closedBefore)
        setError('promocode', { type: 'pattern', message: error.message })
      return
    }
    setBonus(result?.bonus)
    fetchPromocodeStatusIO()
    fetchPanelsIO({ scope: 'CLIENT' })
  })

  const handleDismiss = () => {
    closings.current += 1
    reset()
  }

  return {
    isLoading: activation.isBusy,
    // The status changes before the bonus is known here: a screen reader would say the result without it, then with it.
    isAvailable: activation.isBusy || promocodeStatus === 'AVAILABLE',
    appliedText: getAppliedText(bonus),
    control,
    handleActivate: () => handleSubmit(activation.press)(),
    handleDismiss,
  }
}
