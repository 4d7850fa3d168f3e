import type { Control } from 'react-hook-form'
import type { SIPPTransfer, SIPPTransferForm, TransferProvider } from '@/api'
import { finishAmount } from '@/fields'
import { compare } from '@/services'
import type { Messages } from '../form/toResolver'
import { getPattern } from '../providers/providerRules'

export interface SIPPForm {
  provider: number | null
  plan_number: string
  amount: string
  asset_transfer_type: SIPPTransferForm['asset_transfer_type'] | null
  agree_to_terms: boolean
}

export interface SIPPFieldProps {
  control: Control<SIPPForm>
}

export const defaultValues: SIPPForm = {
  provider: null,
  plan_number: '',
  amount: '',
  asset_transfer_type: null,
  agree_to_terms: false,
}

/** As the platform keeps it: with a pasted blank at an end, the app wouldn't know its own transfer again. */
export const getPlanNumber = ({ plan_number: typed }: SIPPForm) => typed.trim()

/** Only marks the fault. The field shows a text of its own for it, with a link. */
export const planNumberNotFree = 'planNumberNotFree'

const checkPlanNumber = (
  number: string,
  provider: TransferProvider | undefined,
  transfers: readonly SIPPTransfer[],
) => {
  if (!number) return 'Pension reference number cannot be empty'
  const pattern = getPattern(provider)
  // Without a pattern, the same number may well belong to another pension at another provider.
  const isInProgress = transfers.some(
    (each) => each.plan_number === number && (pattern || each.provider === provider?.id),
  )
  if (isInProgress) return planNumberNotFree
  const isWrong = pattern?.test(number) === false
  return (
    isWrong &&
    (provider?.error_message || 'Pension reference number is in the wrong format for this provider')
  )
}

/** The provider is the chosen one, or the only one where there is no choice. */
export const checkSIPPForm = (
  form: SIPPForm,
  provider: TransferProvider | undefined,
  transfers: readonly SIPPTransfer[],
): Messages<SIPPForm> => ({
  provider: !provider && 'Please select a provider',
  plan_number: checkPlanNumber(getPlanNumber(form), provider, transfers),
  amount: compare(finishAmount(form.amount) || 0, 0) <= 0 && 'Amount cannot be empty',
  asset_transfer_type: !form.asset_transfer_type && 'Please select a transfer option above',
  agree_to_terms: !form.agree_to_terms && 'You must agree to the terms and conditions',
})
