import type { ComponentType, Ref } from 'react'
import type { SheetHandle, SystemSheetName, SystemSheets } from '@/services'
import { SystemSheetService } from '@/services'
import { FeaturedPartnersDisclaimerSheet } from './FeaturedPartnersDisclaimerSheet'
import { HoldingsChangedSheet } from './HoldingsChangedSheet'
import { NetContributionSheet } from './NetContributionSheet'
import { KeyFeaturesDocumentSheet } from './projection/KeyFeaturesDocumentSheet'
import { ProjectionsWarningSheet } from './projection/ProjectionsWarningSheet'
import { QuickStartSheet } from './quickStart/QuickStartSheet'
import { RestrictionsSheet } from './RestrictionsSheet'
import { ReviewSheet } from './review/ReviewSheet'
import { SettlementRiskDelaySheet } from './SettlementRiskDelaySheet'
import { SheetBoundary } from './SheetBoundary'
import { NoFundsSheet } from './savingsPlan/NoFundsSheet'
import { ChangeRecurringPaymentSheet, MonthlyPaymentDisclaimerSheet } from './savingsPlan/NoticeSheets'
import { PromoSavingsPlanDDSheet, PromoSavingsPlanTLSheet } from './savingsPlan/PromoSavingsPlanSheets'

/** Every name that `SystemSheets` lists needs its sheet here. */
const sheets: {
  [Name in SystemSheetName]: ComponentType<{ ref?: Ref<SheetHandle<SystemSheets[Name]>> }>
} = {
  SettlementRiskDelaySheet,
  FeaturedPartnersDisclaimerSheet,
  HoldingsChangedSheet,
  KeyFeaturesDocumentSheet,
  ProjectionsWarningSheet,
  NetContributionSheet,
  RestrictionsSheet,
  ReviewSheet,
  NoFundsSheet,
  PromoFirstPaymentSheet: NoFundsSheet,
  MonthlyPaymentDisclaimerSheet,
  ChangeRecurringPaymentSheet,
  PromoSavingsPlanTLSheet,
  PromoSavingsPlanDDSheet,
  QuickStartSheet,
}

const drawSheet = <Name extends SystemSheetName>(name: Name) => {
  const Sheet = sheets[name] as ComponentType<{ ref: Ref<SheetHandle<SystemSheets[Name]>> }>
  return (
    <SheetBoundary key={name}>
      <Sheet ref={(handle) => SystemSheetService.registerBottomSheet(name, handle)} />
    </SheetBoundary>
  )
}

/** The sheets that any code may open by name. They live as long as the app. */
export const BottomSheetsContainer = () => (Object.keys(sheets) as SystemSheetName[]).map(drawSheet)
