/*
 * Warns a client about the preset they chose and holds back Confirm until they accept the risk.
 * Each call of `setParams` stores the two preset positions, clears the checkbox and keeps
 * `onSubmit` for later. The positions and the titles of the growth presets go to `getRiskText`,
 * and its result decides whether the text and the checkbox appear. Confirm then closes the sheet
 * and runs the kept callback.
 */
import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CheckboxField } from '@/fields'
import { useAppSelector, useDevFeatureToggle } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage, useBottomSheet } from '@/sheets'
import { getPresetsByType } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Footer, Heading, Icon } from '@/ui'
import { useNextStep } from '../useNextStep'
import { getRiskText } from './getRiskText'

type Parameters = SystemSheets['ProjectionsWarningSheet']

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    header: { alignItems: 'center', gap: Metrics.margin, marginVertical: Metrics.margin },
    title: { color: colors.statusWarning },
  })

/** The last step before a managed portfolio gets another preset than it has, or than was recommended. */
export const ProjectionsWarningSheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  // The two equal positions make `getRiskText` return undefined, so no risk text appears before
  // the first `setParams`.
  const [{ portfolioChanged, ...positions }, setChoice] = useState({
    currentPresetIndex: 0,
    recommendedPresetIndex: 0,
    portfolioChanged: false,
  })
  // Matters only while there is a risk text. When the chosen preset is the recommended one, there
  // is no checkbox to tick and Confirm is enabled at once.
  const [isAcknowledged, setIsAcknowledged] = useState(false)
  const { setNextStep, runNextStep } = useNextStep()
  const setParams = ({ onSubmit, ...choice }: Parameters) => {
    setChoice(choice)
    // The state outlives one showing of the sheet, so without this reset a tick given for an
    // earlier choice would also accept the next one.
    setIsAcknowledged(false)
    setNextStep(onSubmit)
  }
  useBottomSheet({ ref, sheetRef, setParams })

  const presets = useAppSelector((state) => getPresetsByType(state, 'GROWTH'))
  const isNewQuestionnaire = useDevFeatureToggle('new-questionnaire')
  // The positions index into this list, so the titles must keep the order and length of `presets`.
  // Filtering out an untitled preset here would shift the names after it.
  const riskText = getRiskText({
    titles: presets.map(({ title }) => title),
    isNewQuestionnaire,
    ...positions,
  })

  const handleConfirm = () => {
    sheetRef.current?.dismiss()
    runNextStep()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper">
          <Button
            title="Confirm"
            block
            disabled={Boolean(riskText) && !isAcknowledged}
            onPress={handleConfirm}
          />
        </Footer>
      }
    >
      <SheetPage>
        <View style={styles.header}>
          <Icon size={48} source="warning" />
          <Heading align="center" style={styles.title}>
            Attention
          </Heading>
        </View>
        {riskText && <Typography size={14}>{riskText}</Typography>}
        {portfolioChanged && (
          <Typography size={14}>
            If you continue, the change request will be processed within 2 business days
          </Typography>
        )}
        {riskText && (
          <CheckboxField
            label="I understand the risk associated with this portfolio and am prepared to continue on this basis."
            value={isAcknowledged}
            onValueChange={setIsAcknowledged}
          />
        )}
      </SheetPage>
    </BottomSheet>
  )
}
