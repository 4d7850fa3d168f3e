/**
 * Adds the two declaration screens, which take no parameters and can be cancelled.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    ISADeclarationScreen: undefined
    SIPPDeclarationScreen: undefined
  }

  interface FlowEvents {
    ISADeclarationScreen: 'next' | 'cancel'
    SIPPDeclarationScreen: 'next' | 'cancel'
  }
}
