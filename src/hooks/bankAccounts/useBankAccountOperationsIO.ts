import { BankAccountsApi } from '@/api'
import { useIO } from '../io/useIO'

type NewPayment = Parameters<typeof BankAccountsApi.createInstantPayment>[0]

/** What the client authorises at the bank: each answer holds the address for it. */
export const useBankAccountOperationsIO = () => {
  const { isIO, runIO } = useIO()
  return {
    isIO,
    /** Links a bank; it sends the client back to the link given. */
    setupBankIO: (returnLink: string) => runIO(() => BankAccountsApi.setupBank({ redirect_uri: returnLink })),
    createInstantPaymentIO: (fields: NewPayment) => runIO(() => BankAccountsApi.createInstantPayment(fields)),
  }
}
