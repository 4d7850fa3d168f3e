/*
 * Runs the SIPP transfer form: initial values, validation, submission and leaving for another
 * screen. On submit the resolver checks the values against the provider and the active transfers;
 * `send` then builds the request, or `showFault` leads the client to the first problem. Leaving
 * for the ETF details keeps the typed values in a module variable, which the next mount picks up
 * once and clears.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { FieldErrors } from 'react-hook-form'
import { useForm } from 'react-hook-form'
import type { SIPPTransferForm } from '@/api'
import { finishAmount } from '@/fields'
import {
  useAppSelector,
  useAppStore,
  useFlowReport,
  usePensionTransferTitle,
  usePortfolioOperationsIO,
} from '@/hooks'
import { AnalyticService, CustomerIOService, NotificationService, session } from '@/services'
import { getActiveSIPPTransfers, getClient, getParameters } from '@/store'
import { useAnchorProvider } from '@/ui'
import { checkedOnSubmit, getFirstFault, toResolver } from '../form/toResolver'
import { useSubmission } from '../form/useSubmission'
import { findProvider } from '../providers/providerRules'
import { useOfferedProviders } from '../providers/useOfferedProviders'
import type { SIPPForm } from './sippForm'
import { checkSIPPForm, defaultValues, getPlanNumber } from './sippForm'

export const formName = 'transfer-sipp-form'

/**
 * Maps form keys to the `Anchor` names on the screen. `Record` demands an entry for a new field,
 * but nothing checks that the names agree.
 */
const anchors: Record<keyof SIPPForm, string> = {
  provider: 'provider',
  plan_number: 'planNumber',
  amount: 'amount',
  asset_transfer_type: 'assetsType',
  agree_to_terms: 'agreeToTerms',
}

/** What was typed when the client left to look at the ETFs. It names a pension, so it is never stored. */
let draft: SIPPForm | undefined
const keepDraft = (form?: SIPPForm) => {
  draft = form
}
/**
 * Takes no argument, so neither the session callback nor the effect can put a value into `draft`.
 */
const forgetDraft = () => keepDraft()
// Module state outlives the screen, so without this the next client to sign in could find the
// previous one's pension number.
session.onEnd(forgetDraft)

export const useTransferSIPPScreen = () => {
  // The resolver calls `getState` when it validates, so it sees the transfers of that moment
  // rather than those of the last render.
  const { getState } = useAppStore()
  const report = useFlowReport('TransferSIPPScreen')
  const { portfolioId } = useAppSelector(getParameters)
  const { sendTransferSIPPFormIO } = usePortfolioOperationsIO()
  const { scrollToAnchor } = useAnchorProvider(formName)
  const { isMultipleSIPPProvidersEnabled, filteredProviders } = useOfferedProviders()
  const { isBusy, isSent, submit } = useSubmission()

  const email = useAppSelector((state) => getClient(state).email)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused && email) CustomerIOService.identify(email, { waiting_for_sipp_transfers: true })
  }, [isFocused, email])

  const getProvider = (form: SIPPForm) =>
    isMultipleSIPPProvidersEnabled ? findProvider(filteredProviders, form.provider) : filteredProviders[0]

  // The initialiser reads the draft during the first render, before the effect below clears it,
  // and later renders keep the same object.
  const [initialValues] = useState(() => draft ?? defaultValues)
  useEffect(forgetDraft, [])
  const { control, clearErrors, getValues, handleSubmit } = useForm<SIPPForm>({
    ...checkedOnSubmit,
    defaultValues: initialValues,
    resolver: toResolver((form) =>
      checkSIPPForm(form, getProvider(form), getActiveSIPPTransfers(getState())),
    ),
  })

  const send = async (form: SIPPForm) => {
    // Validation already refuses a form without these two; the check also narrows their types for
    // the request.
    const provider = getProvider(form)
    if (!provider || !form.asset_transfer_type) return
    const request: SIPPTransferForm = {
      portfolio: portfolioId,
      provider: provider.id,
      plan_number: getPlanNumber(form),
      amount: finishAmount(form.amount),
      part_type: 'FULL',
      asset_transfer_type: form.asset_transfer_type,
    }
    const moveOn = () => {
      AnalyticService.trackEvent('transfer_submit', {
        transfer_type: 'SIPP',
        reference_number: request.plan_number,
        transfer_size: 'FULL',
        provider: provider.name,
        amount: request.amount,
      })
      NotificationService.showSuccess('Your transfer request has been submitted successfully')
      return report('next')
    }
    await submit(() => sendTransferSIPPFormIO(request), moveOn)
  }

  const showFault = (errors: FieldErrors<SIPPForm>) => {
    if (isMultipleSIPPProvidersEnabled || !errors.provider)
      return scrollToAnchor({ name: anchors[getFirstFault(errors)] })
    // Without a choice of providers there is no field that could show this fault.
    NotificationService.showError('Please select a provider')
  }

  const handleDetails = () => {
    // The order matters: a busy form reports nothing, and the draft is kept only if the report was
    // accepted and the form hasn't been sent.
    if (!isBusy && report('details') && !isSent) keepDraft(getValues())
  }

  return {
    headerTitle: usePensionTransferTitle(),
    isMultipleSIPPProvidersEnabled,
    control,
    clearErrors,
    providers: filteredProviders,
    isBusy,
    isSent,
    handleTransferSIPP: () => handleSubmit(send, showFault)(),
    handleSupport: () => {
      if (!isBusy) report('support')
    },
    handleDetails,
  }
}
