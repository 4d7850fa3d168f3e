import type { Ref } from 'react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheet } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, Heading } from '@/ui'
import { useNextStep } from './useNextStep'

type Parameters = SystemSheets['NetContributionSheet']

const { margin } = Metrics

const styles = StyleSheet.create({ content: { padding: margin, paddingBottom: margin * 2, gap: margin } })

/** Tells of the tax relief before money goes into a pension. */
export const NetContributionSheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const { setNextStep, runNextStep } = useNextStep()
  const setParams = ({ onPress }: Parameters) => setNextStep(onPress)
  useBottomSheet({ ref, sheetRef, setParams })

  const handleContinue = () => {
    runNextStep()
    sheetRef.current?.dismiss()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      height="CONTENT_HEIGHT"
      headerProps={{ title: 'Add cash', hasCancel: true, rightPartText: 'Close' }}
      footer={
        <Footer type="paper">
          <Button title="Continue" block onPress={handleContinue} />
        </Footer>
      }
    >
      <View style={styles.content}>
        <Heading align="center">Net contribution</Heading>
        <Typography size={14}>Make single payment or set up regular contributions.</Typography>
        <Typography size={14}>
          We'll claim 20% basic rate relief for you from HMRC (any higher rate relief should be claimed via
          your own annual self-assessment tax return).
        </Typography>
        <Typography size={14}>
          <Typography size={14} weight="semibold">
            Important:
          </Typography>{' '}
          All contributions to your SIPP, together with contributions to any other pensions you may have count
          towards your Annual Allowance or, where applicable, the Money Purchase Annual Allowance.
        </Typography>
      </View>
    </BottomSheet>
  )
}
