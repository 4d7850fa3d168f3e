/*
 * Holds the rules of the ISA transfer form outside React: its starting answers, its checks, the
 * request made from it and its analytics. The answers start from the client's prefilled data,
 * `checkISAForm` then judges them against the loaded providers, and `toISARequest` turns a form
 * that has passed into what is sent. In the form null means unanswered while -1 is a real choice,
 * which the request turns back into null. Both meanings must be kept apart until then.
 */
import type { Control } from 'react-hook-form'
import type { Decimal, ISATransferForm, ISATransferPrefill, TransferProvider } from '@/api'
import { amountRules, finishAmount } from '@/fields'
import { compare } from '@/services'
import type { RootState } from '@/store'
import { canReceiveTransfer, getClient, getDIYISAPortfolios, getPortfolio, isDIY, isISA } from '@/store'
import type { Messages } from '../form/toResolver'
import { findProvider, getPattern } from '../providers/providerRules'

/** As the destination: the platform opens a DIY ISA for the transfer. */
export const createNewPortfolioOptionValue = -1

/** The provider "Other", whose name the client types. */
export const otherProviderId = -1

export interface ISAForm {
  /**
   * Null until a destination is chosen. A new portfolio is -1 and counts as chosen.
   */
  portfolio_id: number | null
  isa_provider_id: number | null
  isa_provider_name: string | null
  isa_account: string | null
  transfer_type: 'FULL' | 'PARTIAL' | null
  transfer_current_year: ISATransferForm['transfer_current_year']
  transfer_previous_years: ISATransferForm['transfer_previous_years']
  /**
   * Matters while the transfer is partial and the previous years are 'PART'. Otherwise a leftover
   * amount is neither checked nor put in the request.
   */
  previous_years_amount: Decimal | null
  /** A rule without a field: a partial transfer must move something. */
  transfer_details?: undefined
  is_confirm: boolean
}

export interface ISAFieldProps {
  control: Control<ISAForm>
}

/**
 * Keeps the portfolio from which the client came if it is a DIY ISA that can receive a transfer.
 * If not, null leaves the choice to the client as long as some DIY ISA can receive one, and -1
 * preselects a new portfolio when none can.
 */
const getDefaultDestination = (state: RootState, portfolioId: number) => {
  const portfolio = getPortfolio(state, portfolioId)
  if (isDIY(portfolio) && isISA(portfolio) && canReceiveTransfer(portfolio)) return portfolioId
  return getDIYISAPortfolios(state).some(canReceiveTransfer) ? null : createNewPortfolioOptionValue
}

/** The answers that the platform holds, until a transfer has been made from them. */
const getPrefill = (state: RootState) => {
  const prefill: Partial<ISATransferPrefill> = getClient(state).isa_transfer_prefilled_data ?? {}
  // The count of keys matters: `{}` would pass the second test alone, and the form would then
  // start as 'PARTIAL' instead of unanswered.
  return Object.keys(prefill).length > 0 && prefill.isa_transfer == null ? prefill : undefined
}

export const getDefaultValues = (state: RootState, portfolioId: number): ISAForm => {
  const prefill = getPrefill(state)
  // The reverse of what `toISARequest` sends for a full transfer. 'YES' with 'ALL' starts as
  // 'FULL', 'YES' with 'PART' as 'PARTIAL', and without a prefill the type stays null.
  const isFull = prefill?.transfer_current_year === 'YES' && prefill.transfer_previous_years === 'ALL'
  const prefilledType = isFull ? 'FULL' : 'PARTIAL'
  return {
    portfolio_id: getDefaultDestination(state, portfolioId),
    isa_provider_id: prefill?.isa_provider_id ?? null,
    isa_provider_name: prefill?.isa_provider_name ?? null,
    isa_account: prefill?.isa_account ?? null,
    transfer_type: prefill ? prefilledType : null,
    transfer_current_year: prefill?.transfer_current_year ?? 'NO',
    transfer_previous_years: prefill?.transfer_previous_years ?? 'NO',
    previous_years_amount: prefill?.previous_years_amount ?? null,
    is_confirm: false,
  }
}

/**
 * A full transfer may hold 'NO' twice, since the request overrides both answers, and a missing
 * type has a message of its own.
 */
const movesNothing = (form: ISAForm) =>
  form.transfer_type === 'PARTIAL' &&
  form.transfer_current_year === 'NO' &&
  form.transfer_previous_years === 'NO'

/**
 * Shared by the check and the request, so an amount is sent under the same condition under which
 * it was checked.
 */
const needsAmount = (form: ISAForm) =>
  form.transfer_type === 'PARTIAL' && form.transfer_previous_years === 'PART'

/**
 * Null or an empty entry passes through unfinished. The check and the request both read the amount
 * here, so the value judged is the value sent.
 */
const getAmount = ({ previous_years_amount: typed }: ISAForm) => typed && finishAmount(typed)

/** As the platform keeps it: with a pasted blank at an end, the app wouldn't know its own transfer again. */
const trim = (typed: string | null) => typed?.trim() ?? ''

/**
 * Answers a message, or false for no fault. Expects a trimmed account: one of blanks alone must
 * arrive empty to be caught by the first line.
 */
const checkAccount = (account: string, provider?: TransferProvider) => {
  if (!account) return 'ISA account cannot be empty'
  // `=== false` sets a failed match apart from undefined, which a missing provider or pattern
  // gives. Without a pattern, any account that isn't empty passes.
  const isWrong = getPattern(provider)?.test(account) === false
  // With `||`, an empty message from the provider also falls back to the general one; `??` would
  // let it through as no fault.
  return isWrong && (provider?.error_message || 'ISA account is in the wrong format for this provider')
}

const checkAmount = (amount: Decimal | null) => {
  // Comes first, so the rule for the maximum sees nothing but positive amounts.
  if (!amount || compare(amount, 0) <= 0) return 'Please enter a value'
  const verdict = amountRules(0).lessThanMaximum(amount)
  // The rule answers true when the amount is fine, but in these checks false means no fault, so
  // true is turned into false.
  return verdict !== true && verdict
}

export const checkISAForm = (form: ISAForm, providers: readonly TransferProvider[]): Messages<ISAForm> => {
  // Looked up in the loaded list, so a prefilled id that the list lacks, or any id while it is
  // empty, is reported as no provider chosen.
  const provider = findProvider(providers, form.isa_provider_id)
  return {
    portfolio_id: form.portfolio_id === null && 'Please select destination of ISA transfer',
    isa_provider_name:
      provider?.id === otherProviderId &&
      !trim(form.isa_provider_name) &&
      'ISA provider name cannot be empty',
    isa_provider_id: !provider && 'Please select a provider or enter a custom one',
    isa_account: checkAccount(trim(form.isa_account), provider),
    transfer_type: !form.transfer_type && 'Please select an option',
    transfer_details:
      movesNothing(form) &&
      'Please choose whether you’d like to transfer your current or previous tax year ISA.',
    previous_years_amount: needsAmount(form) && checkAmount(getAmount(form)),
    is_confirm: !form.is_confirm && 'This field is required',
  }
}

/** Expects a form that has passed its check. The answers of hidden fields are left out. */
export const toISARequest = (form: ISAForm): ISATransferForm => {
  // A form with 'FULL', 'NO' and 'NO' is sent as 'YES' and 'ALL', with a null amount.
  const isFull = form.transfer_type === 'FULL'
  // For -1 the typed name goes out with a null id. For a listed provider the id goes out, and a
  // name typed earlier is dropped.
  const isOther = form.isa_provider_id === otherProviderId
  return {
    portfolio_id: form.portfolio_id === createNewPortfolioOptionValue ? null : form.portfolio_id,
    isa_provider_id: isOther ? null : form.isa_provider_id,
    isa_provider_name: isOther ? trim(form.isa_provider_name) : null,
    isa_account: trim(form.isa_account),
    transfer_current_year: isFull ? 'YES' : form.transfer_current_year,
    transfer_previous_years: isFull ? 'ALL' : form.transfer_previous_years,
    previous_years_amount: needsAmount(form) ? getAmount(form) : null,
    transfer_details: true,
  }
}

/** Whether both ask for the same account, however much of it and wherever to. */
export const isSameISA = (one: ISATransferForm, other: ISATransferForm) =>
  one.isa_provider_id === other.isa_provider_id && one.isa_account === other.isa_account

/** For analytics: the form's own answers, not those of the request. */
export const describeISAForm = (form: ISAForm, providers: readonly TransferProvider[]) => ({
  transfer_type: 'ISA',
  reference_number: form.isa_account,
  provider: findProvider(providers, form.isa_provider_id)?.name,
  transfer_size: form.transfer_type,
  transfer_current_year: form.transfer_current_year,
  transfer_previous_years: form.transfer_previous_years,
  previous_years_amount: getAmount(form),
})
