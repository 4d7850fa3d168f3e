import type { SystemSheetName } from '@/services'
import { SystemSheetService } from '@/services'
import { HoldingsChangedSheet } from './HoldingsChangedSheet'
import { RestrictionsSheet } from './RestrictionsSheet'
import { SettlementRiskDelaySheet } from './SettlementRiskDelaySheet'

type Handle<Name extends SystemSheetName> = Parameters<typeof SystemSheetService.registerBottomSheet<Name>>[1]

const register =
  <Name extends SystemSheetName>(name: Name) =>
  (handle: Handle<Name>) =>
    SystemSheetService.registerBottomSheet(name, handle)

/** The sheets that any code may open by name. They live as long as the app. */
export const BottomSheetsContainer = () => (
  <>
    <SettlementRiskDelaySheet ref={register('SettlementRiskDelaySheet')} />
    <HoldingsChangedSheet ref={register('HoldingsChangedSheet')} />
    <RestrictionsSheet ref={register('RestrictionsSheet')} />
  </>
)
