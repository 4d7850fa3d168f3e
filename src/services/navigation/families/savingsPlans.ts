import type { Decimal, DirectDebitFields } from '@/api'

interface PlanForm {
  portfolioId: number
  /** The amount that the form suggests. */
  amount?: Decimal
}

declare module '../routes' {
  interface TunnelsRoutes {
    DirectDebitSetupScreen: PlanForm
    CheckDetailsScreen: DirectDebitFields
    DirectDebitProcessedScreen: { portfolioId: number }
    /** A plan that was just set up may have no id yet. */
    StopMonthlyPaymentScreen: { id?: number; goal: number }
    RecurringPaymentSetupScreen: PlanForm
    /** Opened by a link, in which either parameter may be missing. */
    CheckMandateStatusScreen: { mandateId?: number; portfolioId?: number }
    RecurringPaymentStatusScreen: { portfolioId?: number; status: 'SUCCESS' | 'FAILED' }
    RecurringPaymentScreen: { portfolioId: number }
    StopRecurringPaymentScreen: { portfolioId: number; paymentId: number }
  }

  interface FlowEvents {
    /** "cancel" asks to stop the plan. */
    DirectDebitSetupScreen: 'next' | 'cancel'
    /** "details", here and below: the portfolio has turned out to have a plan, whose page tells of it. */
    CheckDetailsScreen: 'next' | 'details'
    DirectDebitProcessedScreen: 'next'
    StopMonthlyPaymentScreen: 'next'
    RecurringPaymentSetupScreen: 'next' | 'details'
    CheckMandateStatusScreen: 'next' | 'details'
    RecurringPaymentStatusScreen: 'SUCCESS' | 'FAILED'
    RecurringPaymentScreen: 'next'
    StopRecurringPaymentScreen: 'next'
  }
}
