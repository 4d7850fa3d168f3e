import { useEffect, useEffectEvent } from 'react'
import type { StepProps } from './StepProps'

/** Tells the wizard how a step stands: when it opens, and at every change. */
export const useValidityReport = (isValid: boolean, report: StepProps['onValidationStatusChange']) => {
  const tell = useEffectEvent(report)
  useEffect(() => {
    tell(isValid)
  }, [isValid])
}
