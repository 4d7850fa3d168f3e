export {}

declare module '../routes' {
  interface EntitiesRoutes {
    TransferTypeScreen: { portfolioId: number }
  }

  interface FlowEvents {
    ManualTransferAmountScreen: 'next' | 'autoInvest'
    CheckNewBankStatusScreen: 'next' | 'details'
  }
}
