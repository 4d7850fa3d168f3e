/**
 * Adds the registration screens. The first two can be cancelled, while those that tell the outcome
 * report nothing but "next".
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    InitialScreen: undefined
    RegistrationScreen: undefined
    ApprovedClientScreen: undefined
    NotApprovedClientScreen: undefined
  }

  interface FlowEvents {
    InitialScreen: 'next' | 'cancel'
    RegistrationScreen: 'next' | 'cancel'
    ApprovedClientScreen: 'next'
    NotApprovedClientScreen: 'next'
  }
}
