type Nothing = Record<string, never>

/** The sheets that any code may open, with what each is given. Only those that exist stand here. */
export interface SystemSheets {
  SettlementRiskDelaySheet: { onContinue: () => void }
  FeaturedPartnersDisclaimerSheet: Nothing
  HoldingsChangedSheet: { portfolioId: number }
  RestrictionsSheet: Nothing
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
