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
    /** Without an account the screen asks for the statements of all accounts that need one. */
    UploadBankStatementScreen: { accountId?: number }
    CheckBankStatementScreen: undefined
    ManualTransferAmountScreen: { portfolioId: number }
    ManualTransferConfirmScreen: {
      portfolioId: number
      credit?: Decimal
      /** Given for a transfer that was announced earlier: the client can then cancel it. */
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
