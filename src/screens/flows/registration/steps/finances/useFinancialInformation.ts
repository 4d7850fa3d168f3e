import { useEffect } from 'react'
import { useWatch } from 'react-hook-form'
import type { ClientChanges } from '@/api'
import { useCheckedForm } from '@/fields'
import { useAppSelector, useClientIO } from '@/hooks'
import { AnalyticService } from '@/services'
import { getClient } from '@/store'
import type { StepProps } from '../StepProps'
import { useEditReport } from '../useEditReport'

export interface FinancesForm {
  sourceOfWealth: string
  employmentStatus: string
  otherWealthSource: string
}

/** The sources of wealth that need a word of explanation. */
export const explanations: Record<string, { label: string; required: string } | undefined> = {
  GIFT: { label: 'Gift origin', required: 'Gift origin must be chosen' },
  OTHER: { label: 'Other wealth source', required: 'Source of wealth must be chosen' },
}

export const useFinancialInformation = ({ onSubmit, onValidationStatusChange, onEdit }: StepProps) => {
  const client = useAppSelector(getClient)
  const { isIO, updateClientIO } = useClientIO()
  const { control, handleSubmit, clearErrors, setValue } = useCheckedForm<FinancesForm>(
    {
      sourceOfWealth: client?.wealth_source ?? '',
      employmentStatus: client?.employment_status ?? '',
      otherWealthSource: client?.other_wealth_source ?? '',
    },
    { mode: 'onBlur', shouldFocusError: false },
  )
  useEditReport(control, onEdit)
  const source = useWatch({ control, name: 'sourceOfWealth' })
  useEffect(() => {
    clearErrors('otherWealthSource')
    if (!explanations[source]) setValue('otherWealthSource', '')
  }, [source, clearErrors, setValue])

  const save = async ({ sourceOfWealth, employmentStatus, otherWealthSource }: FinancesForm) => {
    onValidationStatusChange(true)
    const answers: ClientChanges = { wealth_source: sourceOfWealth, employment_status: employmentStatus }
    // Null takes away what was given for an earlier source.
    const other: ClientChanges = { other_wealth_source: otherWealthSource || null }
    const { error } = await updateClientIO({
      ...answers,
      ...((otherWealthSource || client.other_wealth_source) && other),
    })
    if (error) return
    AnalyticService.trackEvent('financial_info_submitted', answers)
    onSubmit()
  }

  return {
    control,
    isIO,
    sourceOfWealth: source,
    handleContinue: () => handleSubmit(save, () => onValidationStatusChange(false))(),
  }
}
