import { useState } from 'react'
import type { FieldErrors } from 'react-hook-form'
import { useForm } from 'react-hook-form'
import type { ISATransferResult } from '@/api'
import {
  useAppStore,
  useBackBlocker,
  useFeatureToggle,
  useFlowReport,
  usePortfolioOperations,
  usePortfolioOperationsIO,
} from '@/hooks'
import { AnalyticService, goBack } from '@/services'
import { getISAProviders } from '@/store'
import { useAnchorProvider } from '@/ui'
import { checkedOnSubmit, getFirstFault, toResolver } from '../form/toResolver'
import { useSubmission } from '../form/useSubmission'
import { useProviders } from '../providers/useProviders'
import type { ISAForm } from './isaForm'
import {
  checkISAForm,
  createNewPortfolioOptionValue,
  describeISAForm,
  getDefaultValues,
  toISARequest,
} from './isaForm'
import { offerSigningForm } from './outcome/signingForm'

export const formName = 'transfer-isa-form'

const anchors: Partial<Record<keyof ISAForm, string>> = {
  portfolio_id: 'portfolio-id',
  isa_provider_name: 'isa-provider-name',
  isa_provider_id: 'isa-provider',
  isa_account: 'isa-provider',
  transfer_type: 'transfer-details',
  transfer_details: 'transfer-details',
  previous_years_amount: 'transfer-previous-years',
}

export const useTransferISAForm = (portfolioId = createNewPortfolioOptionValue) => {
  const { getState } = useAppStore()
  const report = useFlowReport('TransferISAFormScreen')
  const { sendTransferISAForm } = usePortfolioOperations()
  const { closeISAPanelIO } = usePortfolioOperationsIO()
  const { scrollToAnchor } = useAnchorProvider(formName)
  const showsNewPortfolio = useFeatureToggle('altus-progress-bar-new-portfolios')
  const providerChoice = useProviders(getISAProviders)
  const { providers } = providerChoice
  const { isBusy, isSent, submit } = useSubmission()

  const [defaultValues] = useState(() => getDefaultValues(getState(), portfolioId))
  const { control, clearErrors, handleSubmit } = useForm<ISAForm>({
    ...checkedOnSubmit,
    defaultValues,
    resolver: toResolver((form) => checkISAForm(form, providers)),
  })

  // The answer carries the address of the form to sign, and nothing else in the app does.
  useBackBlocker(isBusy)
  const unlessBusy = (leave: () => unknown) => () => {
    if (!isBusy) leave()
  }

  const moveOn = (form: ISAForm, transferISA: ISATransferResult) => {
    AnalyticService.trackEvent('transfer_submit', describeISAForm(form, providers))
    const destination = toISARequest(form).portfolio_id
    if (destination !== null) closeISAPanelIO({ portfolioId: destination })
    const landing = destination === null && !showsNewPortfolio ? portfolioId : transferISA.portfolio_id
    const hasMovedOn = report('next', { portfolioId: landing, transferISA })
    if (!hasMovedOn) offerSigningForm(transferISA, providers)
    return hasMovedOn
  }

  const send = (form: ISAForm) =>
    submit(
      () => sendTransferISAForm(toISARequest(form)),
      (result) => moveOn(form, result),
    )

  const showFault = (errors: FieldErrors<ISAForm>) =>
    scrollToAnchor({ name: anchors[getFirstFault(errors)] ?? 'confirm' })

  return {
    control,
    clearErrors,
    providerChoice,
    isBusy,
    isSent,
    handleSaveTransferISA: () => handleSubmit(send, showFault)(),
    handleBack: unlessBusy(goBack),
    handleSupport: unlessBusy(() => report('support')),
  }
}
