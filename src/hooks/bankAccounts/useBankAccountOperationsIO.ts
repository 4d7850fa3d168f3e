import type { ApiResponse, BankRequest, IOResult } from '@/api'
import { BankAccountsApi, defaultErrorMessage, isRefusal, unusable } from '@/api'
import { NotificationService } from '@/services'
import { useIO } from '../io/useIO'

type NewPayment = Parameters<typeof BankAccountsApi.createInstantPayment>[0]

/** Only the platform's own refusal says anything about the account. */
const getCheckMessage = (response: ApiResponse<unknown>) => {
  if (!isRefusal(response)) return defaultErrorMessage
  const body = response.data as { error?: unknown } | null | undefined
  return body?.error === 'Selected bank is not available for PAYMENTS'
    ? 'Instant bank transfer not available currently. Please try again later.'
    : "Bank account isn't approved"
}

/** What the client authorises at the bank: each answer holds the address for it. */
export const useBankAccountOperationsIO = () => {
  const { isIO, runIO } = useIO()

  const askForAddress = async (
    call: () => Promise<ApiResponse<BankRequest>>,
  ): Promise<IOResult<BankRequest>> => {
    const answer = await runIO(call)
    if (answer.error || answer.result.auth_uri) return answer
    NotificationService.showError(defaultErrorMessage)
    return { error: unusable }
  }

  return {
    isIO,
    /** Whether the account can pay at once. It shows no toast: the error's message is for the client. */
    checkBankAccountIO: (accountId: number) =>
      runIO(() => BankAccountsApi.checkBankAccount(accountId), {
        showError: false,
        getError: (response) => ({ code: 'bank_check_failed', message: getCheckMessage(response) }),
      }),
    /** Links a bank; it sends the client back to the link given. */
    setupBankIO: (returnLink: string) =>
      askForAddress(() => BankAccountsApi.setupBank({ redirect_uri: returnLink })),
    createInstantPaymentIO: (fields: NewPayment) =>
      askForAddress(() => BankAccountsApi.createInstantPayment(fields)),
  }
}
