import type { Decimal } from '@/api'

/** What a bank's return link tells: the id of the request that the client has decided there. */
interface BankReturn {
  id: number
  portfolioId?: number
}

declare module '../routes' {
  interface EntitiesRoutes {
    TransferTypeScreen: { portfolioId: number }
  }

  interface TunnelsRoutes {
    InstantPaymentAmountScreen: { portfolioId: number; accountId: number }
    CheckInstantPaymentStatusScreen: BankReturn
    CheckNewBankStatusScreen: BankReturn
    /** Without an account: all that need a statement. */
    UploadBankStatementScreen: { accountId?: number }
    CheckBankStatementScreen: undefined
    ManualTransferAmountScreen: { portfolioId: number }
    ManualTransferConfirmScreen: {
      portfolioId: number
      credit?: Decimal
      /** Of a transfer that was announced earlier, and can be taken back. */
      transactionId?: number
      monthlyDepositFromUser?: Decimal
      monthlyDepositFromPortfolio?: Decimal
    }
  }

  interface FlowEvents {
    InstantPaymentAmountScreen: 'autoInvest'
    CheckInstantPaymentStatusScreen: 'next'
    CheckNewBankStatusScreen: 'next' | 'details'
    UploadBankStatementScreen: 'next' | 'details'
    CheckBankStatementScreen: 'next'
    ManualTransferAmountScreen: 'next' | 'autoInvest'
    ManualTransferConfirmScreen: 'next' | 'back' | 'cancel'
  }
}
