/*
 * Shows the pending tax relief of a SIPP as a chip, and opens a help sheet when the chip is
 * pressed. Chip and sheet are siblings, tied together by one ref.
 */
import { useRef } from 'react'
import type { Portfolio } from '@/api'
import { formatMoney } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet, hmrcHelp } from '@/sheets'
import { isSIPP } from '@/store'
import { useTheme } from '@/theme'
import { Icon } from '@/ui'
import { FactChip } from './FactChip'
import { FactText } from './FactText'

/** The tax relief that a pension is waiting for, also when that is nothing. */
export const HMRCFact = ({ portfolio }: { portfolio: Portfolio }) => {
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Stands after the hooks, since React needs the same hooks to run on each render.
  if (!isSIPP(portfolio)) return null
  // A missing amount counts as 0, so the chip still has a figure to show.
  const pending = formatMoney(portfolio.pending_hmrc_cash ?? 0, { isFloat: true, requiredPence: true })
  return (
    <>
      <FactChip onPress={() => sheetRef.current?.present()}>
        <FactText figure={pending} label="HMRC pending" />
        <Icon size={16} source="info" tintColor={contentOnBackgroundAdditional} />
      </FactChip>
      <HelperSheet ref={sheetRef} {...hmrcHelp} />
    </>
  )
}
