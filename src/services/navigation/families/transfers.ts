/**
 * Adds the transfer screens and the events by which a flow moves between them.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    TransferCentreScreen: undefined
    TransferSIPPScreen: undefined
    /**
     * The id is optional and so is the whole object, so the form can be opened with no parameters
     * at all.
     */
    TransferISAFormScreen: { portfolioId?: number } | undefined
    TransferISASignatureScreen: undefined
    TransferISASubmitScreen: undefined
  }

  interface FlowEvents {
    TransferCentreScreen: 'next'
    TransferSIPPScreen: 'next' | 'support' | 'details'
    TransferISAFormScreen: 'next' | 'support' | 'cancel'
    TransferISASignatureScreen: 'next' | 'cancel'
    TransferISASubmitScreen: 'next'
  }
}
