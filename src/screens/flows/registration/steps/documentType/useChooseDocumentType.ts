import { useRef } from 'react'
import { useAppStore, useOnFidoIO } from '@/hooks'
import { AppActions, getOwner } from '@/store'
import type { StepProps } from '../StepProps'
import { useValidityReport } from '../useValidityReport'

export type IdentityDocumentType = 'passport' | 'driving_licence'

export const useChooseDocumentType = ({ onSubmit, onValidationStatusChange }: StepProps) => {
  const { dispatch, getState } = useAppStore()
  const { generateTokenIO } = useOnFidoIO()
  // Shared by both cards, so that a press on one ignores the other.
  const isChoosing = useRef(false)
  useValidityReport(true, onValidationStatusChange)

  const handleContinue = async (documentType: IdentityDocumentType) => {
    const owner = getOwner(getState())
    if (!owner || isChoosing.current) return
    isChoosing.current = true
    const { result, error } = await generateTokenIO(owner.id)
    isChoosing.current = false
    if (error) return
    dispatch(AppActions.setOnFido({ token: result.token, documentType }))
    onSubmit()
  }

  return { handleContinue }
}
