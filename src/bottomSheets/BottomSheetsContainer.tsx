import { Fragment } from 'react'
import { useAppSelector } from '@/hooks'
import type { SystemSheetName } from '@/services'
import { isAuthorized } from '@/store'
import { FeaturedPartnersDisclaimerSheet } from './FeaturedPartnersDisclaimerSheet'
import { HoldingsChangedSheet } from './HoldingsChangedSheet'
import { NetContributionSheet } from './NetContributionSheet'
import { KeyFeaturesDocumentSheet } from './projection/KeyFeaturesDocumentSheet'
import { ProjectionsWarningSheet } from './projection/ProjectionsWarningSheet'
import { QuickStartSheet } from './quickStart/QuickStartSheet'
import { RestrictionsSheet } from './RestrictionsSheet'
import { ReviewSheet } from './review/ReviewSheet'
import { SettlementRiskDelaySheet } from './SettlementRiskDelaySheet'
import type { SheetEntry } from './SystemSheet'
import { SystemSheet } from './SystemSheet'
import { NoFundsSheet } from './savingsPlan/NoFundsSheet'
import { ChangeRecurringPaymentSheet, MonthlyPaymentDisclaimerSheet } from './savingsPlan/NoticeSheets'
import { PromoSavingsPlanDDSheet, PromoSavingsPlanTLSheet } from './savingsPlan/PromoSavingsPlanSheets'

/** Every name that `SystemSheets` lists needs its sheet here. */
const sheets: { [Name in SystemSheetName]: SheetEntry<Name> } = {
  SettlementRiskDelaySheet: { getSheet: () => SettlementRiskDelaySheet },
  FeaturedPartnersDisclaimerSheet: { getSheet: () => FeaturedPartnersDisclaimerSheet },
  HoldingsChangedSheet: { getSheet: () => HoldingsChangedSheet },
  KeyFeaturesDocumentSheet: { getSheet: () => KeyFeaturesDocumentSheet, needs: ['presets'] },
  ProjectionsWarningSheet: { getSheet: () => ProjectionsWarningSheet, needs: ['features', 'presets'] },
  NetContributionSheet: { getSheet: () => NetContributionSheet },
  RestrictionsSheet: { getSheet: () => RestrictionsSheet },
  ReviewSheet: { getSheet: () => ReviewSheet },
  NoFundsSheet: { getSheet: () => NoFundsSheet, needs: ['options'] },
  PromoFirstPaymentSheet: { getSheet: () => NoFundsSheet, needs: ['options'] },
  MonthlyPaymentDisclaimerSheet: { getSheet: () => MonthlyPaymentDisclaimerSheet, needs: ['options'] },
  ChangeRecurringPaymentSheet: { getSheet: () => ChangeRecurringPaymentSheet },
  PromoSavingsPlanTLSheet: { getSheet: () => PromoSavingsPlanTLSheet },
  PromoSavingsPlanDDSheet: { getSheet: () => PromoSavingsPlanDDSheet },
  QuickStartSheet: { getSheet: () => QuickStartSheet },
}

const drawSheet = <Name extends SystemSheetName>(name: Name) => (
  <SystemSheet key={name} name={name} {...sheets[name]} />
)

/** The sheets that any code may open by name. Each login and logout mounts them anew, without their last parameters. */
export const BottomSheetsContainer = () => {
  const isSignedIn = useAppSelector(isAuthorized)
  return (
    <Fragment key={String(isSignedIn)}>{(Object.keys(sheets) as SystemSheetName[]).map(drawSheet)}</Fragment>
  )
}
