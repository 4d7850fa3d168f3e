/*
 * Shows the year's whole pension allowance in a pill that opens a sheet with its breakdown. The
 * pill and the sheet are siblings joined by a ref: a press presents the sheet, and no state is
 * kept here. PensionAllowance reads the store by itself, so nothing is handed to it.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet } from '@/sheets'
import { getSIPPAllowance } from '@/store'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'
import { PensionAllowance } from './PensionAllowance'
import { pill } from './pill'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    pill: { ...pill, borderColor: colors.primarySurface25 },
    text: { color: colors.contentOnBackgroundPrimary },
  })

/** The pension allowance of this tax year. A press tells what it is made of. */
export const SIPPAnnualLimit = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const { primary } = useTheme().theme.colors
  // Null until the sheet is mounted; a press before that does nothing.
  const sheetRef = useRef<BottomSheetHandle>(null)
  // This is the total and not what remains, unlike the figure in the ISA pill; the remaining sum
  // is in the sheet's last row.
  const allowance = useAppSelector(getSIPPAllowance)?.total_allowance
  return (
    <>
      <Touchable hitSlop={10} onPress={() => sheetRef.current?.present()} style={styles.pill}>
        <Typography size={14} lineHeight="small" style={styles.text}>
          {`Allowance ${formatMoney(allowance, { isFloat: true })}`}
        </Typography>
        <Icon size={16} source="info" tintColor={primary} />
      </Touchable>
      <HelperSheet
        ref={sheetRef}
        title="Personal Pension annual allowance"
        content={() => <PensionAllowance />}
      />
    </>
  )
}
