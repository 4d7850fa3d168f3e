import type { Decimal, Manage, Portfolio } from '@/api'

type Nothing = Record<string, never>

interface PlanPromotion {
  portfolio: Portfolio
  /** A monthly amount that the client has typed already. */
  amount?: Decimal
  hasQuickStart: boolean
}

/** What the quick start is opened with. The caller has to empty the quick start's draft first. */
interface QuickStartRequest {
  portfolioId?: number
  securityId?: number
  /** The plan is for a portfolio that is still to be created. */
  isCreatePortfolio?: boolean
  /** Called when the client goes back from the step on which the sheet has opened. */
  handleInvest?: () => void
  startStep?: number
  manageType?: Manage
}

/**
 * The indexes are positions among the growth presets, from the least risky one on; -1 for a preset that isn't there.
 */
interface PresetChoice {
  currentPresetIndex: number
  recommendedPresetIndex: number
  /** Whether the portfolio is open already, so that the change takes some days to carry out. */
  portfolioChanged: boolean
  onSubmit: () => void
}

/** The sheets that any code may open, with what each is given. */
export interface SystemSheets {
  SettlementRiskDelaySheet: { onContinue: () => void }
  FeaturedPartnersDisclaimerSheet: Nothing
  HoldingsChangedSheet: { portfolioId: number }
  KeyFeaturesDocumentSheet: { presetId: number | null; isDefaultPortfolio: boolean; onPress: () => void }
  ProjectionsWarningSheet: PresetChoice
  NetContributionSheet: { onPress: () => void }
  RestrictionsSheet: Nothing
  ReviewSheet: { portfolioId?: number }
  NoFundsSheet: { portfolio?: Portfolio }
  PromoFirstPaymentSheet: { portfolio?: Portfolio }
  MonthlyPaymentDisclaimerSheet: Nothing
  ChangeRecurringPaymentSheet: Nothing
  PromoSavingsPlanTLSheet: PlanPromotion
  PromoSavingsPlanDDSheet: PlanPromotion
  QuickStartSheet: QuickStartRequest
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
  static registerBottomSheet<Name extends SystemSheetName>(
    name: Name,
    handle: SheetHandle<SystemSheets[Name]> | null,
  ) {
    Object.assign(SystemSheetService.bottomSheets, { [name]: handle })
  }

  static present<Name extends SystemSheetName>(name: Name, parameters: SystemSheets[Name]) {
    SystemSheetService.bottomSheets[name]?.present(parameters)
  }

  static dismiss(name: SystemSheetName) {
    SystemSheetService.bottomSheets[name]?.dismiss()
  }
}
