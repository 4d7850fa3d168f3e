/*
 * Keeps the confirmation, which starts unticked on each mount, and reports it as the validity of
 * the step. Nothing is saved here: the submit itself is awaited, so the page stays busy until that
 * has settled.
 */
import { useState } from 'react'
import { useBrimvaleLinks } from '@/sheets'
import type { StepProps } from '../StepProps'
import { useValidityReport } from '../useValidityReport'

export const useAgreements = ({ onSubmit, onValidationStatusChange }: StepProps) => {
  const { handlePressOnTerms, handlePressOnRiskDisclosure, handlePressOnPortfoliosKeyFeatures } =
    useBrimvaleLinks()
  const [confirmed, setConfirmed] = useState(false)
  const [isBusy, setIsBusy] = useState(false)
  useValidityReport(confirmed, onValidationStatusChange)

  const handleContinue = async () => {
    setIsBusy(true)
    await onSubmit()
    setIsBusy(false)
  }

  return {
    confirmed,
    setConfirmed,
    isBusy,
    handleContinue,
    handlePressOnTerms,
    handlePressOnRiskDisclosure,
    handlePressOnPortfoliosKeyFeatures,
  }
}
