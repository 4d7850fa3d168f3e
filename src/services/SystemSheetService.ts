import type { Portfolio } from '@/api'

type Nothing = Record<string, never>
type FirstPayment = { portfolio?: Portfolio }
type SavingsPlan = { portfolio?: Portfolio; amount?: string; hasQuickStart?: boolean }

/** The sheets that any code may open, with what each is given. */
export interface SystemSheets {
  SettlementRiskDelaySheet: { onContinue: () => void }
  NoFundsSheet: FirstPayment
  MonthlyPaymentDisclaimerSheet: Nothing
  PromoSavingsPlanTLSheet: SavingsPlan
  PromoSavingsPlanDDSheet: SavingsPlan
  QuickStartSheet: {
    portfolioId?: number
    securityId?: number
    isCreatePortfolio?: boolean
    handleInvest?: () => void
    startStep?: number
    manageType?: Portfolio['manage_type']
  }
  PromoFirstPaymentSheet: FirstPayment
  ChangeRecurringPaymentSheet: Nothing
  HoldingsChangedSheet: { portfolioId: number }
  RestrictionsSheet: Nothing
  ProjectionsWarningSheet: {
    currentPresetIndex: number
    recommendedPresetIndex: number
    portfolioChanged: boolean
    onSubmit: () => void
  }
  NetContributionSheet: { onPress: () => void }
  ReviewSheet: { portfolioId?: number }
  FeaturedPartnersDisclaimerSheet: Nothing
  KeyFeaturesDocumentSheet: { presetId?: number; onPress: () => void; isDefaultPortfolio?: boolean }
}

export type SystemSheetName = keyof SystemSheets

/** What a global sheet offers through its reference. */
export interface SheetHandle<Parameters> {
  present: (parameters: Parameters) => void
  dismiss: () => void
}

type Handles = { [Name in SystemSheetName]?: SheetHandle<SystemSheets[Name]> | null }

/** Opens the app-wide sheets by name; one that isn't mounted is ignored. */
export class SystemSheetService {
  private static bottomSheets: Handles = {}

  /** Called by each sheet's reference: with its handle when it mounts, with null when it leaves. */
  static registerBottomSheet<Name extends SystemSheetName>(name: Name, handle: Handles[Name]) {
    SystemSheetService.bottomSheets[name] = handle
  }

  static present<Name extends SystemSheetName>(name: Name, parameters: SystemSheets[Name]) {
    SystemSheetService.bottomSheets[name]?.present(parameters)
  }

  static dismiss(name: SystemSheetName) {
    SystemSheetService.bottomSheets[name]?.dismiss()
  }
}
