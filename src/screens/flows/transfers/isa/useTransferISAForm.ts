/*
 * Runs the ISA transfer form from its starting answers to the end of its journey. Saving checks
 * the form: a fault scrolls to its anchor, while a form that passes is sent through `submit`. A
 * result goes to `moveOn`, which ends the prompts and reports 'next', or shows alerts if the
 * journey is gone. An earlier transfer goes to `followEarlier` instead. `isBusy` blocks the ways
 * out while the request is under way.
 */
import { useState } from 'react'
import type { FieldErrors } from 'react-hook-form'
import { useForm } from 'react-hook-form'
import type { ISATransferForm } from '@/api'
import type { MadeISATransfer } from '@/hooks'
import {
  useAppSelector,
  useAppStore,
  useBackBlocker,
  useFeatureToggle,
  useFlowReport,
  usePortfolioOperations,
  usePortfolioOperationsIO,
} from '@/hooks'
import { AnalyticService, goBack, NotificationService } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { getISAProviders, getPortfolio, PortfolioActions } from '@/store'
import { useAnchorProvider } from '@/ui'
import { checkedOnSubmit, getFirstFault, toResolver } from '../form/toResolver'
import { useSubmission } from '../form/useSubmission'
import type { ISAForm } from './isaForm'
import {
  checkISAForm,
  createNewPortfolioOptionValue,
  describeISAForm,
  getDefaultValues,
  isSameISA,
  toISARequest,
} from './isaForm'
import { offerSigningForm, offerSupport } from './outcome/signingForm'

export const formName = 'transfer-isa-form'

/**
 * The account shares the provider's anchor. `is_confirm` has no entry and is covered by the
 * fallback in `showFault`.
 */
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
  const { dispatch, getState } = useAppStore()
  const report = useFlowReport('TransferISAFormScreen')
  const { sendTransferISAForm } = usePortfolioOperations()
  const { closeISAPanelIO } = usePortfolioOperationsIO()
  const { scrollToAnchor } = useAnchorProvider(formName)
  const { handleHelpCentreRequestAsync } = useBrimvaleLinks()
  const showsNewPortfolio = useFeatureToggle('altus-progress-bar-new-portfolios')
  const providers = useAppSelector(getISAProviders)
  const { isBusy, isSent, submit } = useSubmission()

  // Worked out once, from the store as it is on the first render, so a later change there doesn't
  // alter the starting answers.
  const [defaultValues] = useState(() => getDefaultValues(getState(), portfolioId))
  const { control, clearErrors, handleSubmit } = useForm<ISAForm>({
    ...checkedOnSubmit,
    defaultValues,
    resolver: toResolver((form) => checkISAForm(form, providers)),
  })

  // The client can't leave while the request is being sent: only its answer names the form to sign.
  useBackBlocker(isBusy)
  // Does for the buttons on the screen what the blocker above does for going back.
  const unlessBusy = (leave: () => unknown) => () => {
    if (!isBusy) leave()
  }

  /** Ends the prompts to transfer. No error is shown: beside the success, the client might doubt the transfer. */
  const endPrompts = (destination: number | null) => {
    // A null destination asks for a new portfolio, so there is no id whose panel could be closed.
    if (destination !== null) closeISAPanelIO({ portfolioId: destination, showError: false })
    // The ISA from whose page the client has come would ask for the same transfer again.
    const isAsked = getPortfolio(getState(), portfolioId)?.isa?.transferring_in_process
    // From ISA 7 into ISA 9 this closes 7 as well, if it still asks. From 7 into 7 the call above
    // has already done so, and the comparison prevents a second one.
    if (isAsked && portfolioId !== destination) closeISAPanelIO({ portfolioId, showError: false })
  }

  const moveOn = (form: ISAForm, transferISA: MadeISATransfer) => {
    AnalyticService.trackEvent('transfer_submit', describeISAForm(form, providers))
    // Taken from the request, where -1 has become null. The form's own value would pass the test
    // in `endPrompts` and be used as a portfolio's id.
    const destination = toISARequest(form).portfolio_id
    endPrompts(destination)
    // With the toggle off, a transfer from portfolio 7 into a new one lands on 7. With the toggle
    // on, or with an existing destination, it lands on the portfolio that the result names.
    const landing = destination === null && !showsNewPortfolio ? portfolioId : transferISA.portfolio_id
    const hasMovedOn = report('next', { portfolioId: landing, transferISA })
    if (hasMovedOn) return true
    // A link or a push has taken the client elsewhere.
    NotificationService.showSuccess('ISA Transfer Submitted')
    if (transferISA.isAnswerLost) offerSupport(transferISA, providers, handleHelpCentreRequestAsync)
    else
      offerSigningForm(transferISA, providers, () =>
        dispatch(PortfolioActions.setISATransferToSign({ transfer: null })),
      )
    return false
  }

  const followEarlier = (form: ISAForm, earlier: ISATransferForm) => {
    // Leaves the filled form, where one more press would ask for the same ISA a second time.
    if (isSameISA(earlier, toISARequest(form))) report('cancel')
    // Runs whether or not the ISA is the same, with the earlier transfer's provider and not the
    // one now in the form. It shows nothing if that provider has no known signature type.
    offerSupport(earlier, providers, handleHelpCentreRequestAsync)
  }

  // All three callbacks hold the form as it was submitted, so the event, the destination and the
  // comparison speak of what was sent.
  const send = (form: ISAForm) =>
    submit(
      () => sendTransferISAForm(toISARequest(form)),
      (result) => moveOn(form, result),
      (earlier: ISATransferForm) => followEarlier(form, earlier),
    )

  // Of several faults, the one that `getFirstFault` picks decides where to scroll.
  const showFault = (errors: FieldErrors<ISAForm>) =>
    scrollToAnchor({ name: anchors[getFirstFault(errors)] ?? 'confirm' })

  return {
    control,
    clearErrors,
    providers,
    isBusy,
    isSent,
    handleSaveTransferISA: () => handleSubmit(send, showFault)(),
    handleBack: unlessBusy(goBack),
    handleSupport: unlessBusy(() => report('support')),
  }
}
