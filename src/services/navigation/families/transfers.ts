export {}

declare module '../routes' {
  interface TunnelsRoutes {
    TransferCentreScreen: undefined
    TransferSIPPScreen: undefined
    TransferISAFormScreen: { portfolioId?: number } | undefined
    TransferISASignatureScreen: undefined
    TransferISASubmitScreen: undefined
  }

  interface FlowEvents {
    TransferCentreScreen: 'next'
    TransferSIPPScreen: 'next' | 'support' | 'details'
    TransferISAFormScreen: 'next' | 'support'
    TransferISASignatureScreen: 'next' | 'cancel'
    TransferISASubmitScreen: 'next'
  }
}
