import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListItem } from '@/components'
import { links } from '@/device'
import { useAppSelector } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage, useBottomSheet, useBrimvaleLinks } from '@/sheets'
import { getPreset } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Footer, Heading, Ticker } from '@/ui'
import { useNextStep } from '../useNextStep'

type Parameters = SystemSheets['KeyFeaturesDocumentSheet']

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      marginHorizontal: -margin,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border,
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    name: { flexShrink: 1 },
  })

/** Asks the client to read about a managed portfolio before its plan is saved. */
export const KeyFeaturesDocumentSheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [{ presetId, isDefaultPortfolio }, setSubject] = useState<Partial<Parameters>>({})
  const { setNextStep, runNextStep } = useNextStep()
  const setParams = ({ onPress, ...subject }: Parameters) => {
    setSubject(subject)
    setNextStep(onPress)
  }
  useBottomSheet({ ref, sheetRef, setParams })
  const { handleDefaultSIPPKeyFeaturesDocument } = useBrimvaleLinks()
  const preset = useAppSelector((state) => getPreset(state, presetId))
  const name = isDefaultPortfolio ? 'Darerudoz pension' : (preset?.title ?? '')

  const openDocument = () => {
    if (isDefaultPortfolio) handleDefaultSIPPKeyFeaturesDocument()
    else if (preset?.kiid) links.openURL(preset.kiid)
  }
  const handleContinue = () => {
    runNextStep()
    sheetRef.current?.dismiss()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper">
          <Button title="Continue" block onPress={handleContinue} />
        </Footer>
      }
    >
      <SheetPage>
        <Heading size={18}>{`Please review the Key features document for ${name} portfolio`}</Heading>
        <ListItem
          title={
            <View style={styles.line}>
              <Typography lineHeight="small" numberOfLines={1} style={styles.name}>
                {`Key Features document (${name})`}
              </Typography>
              <Ticker title="PDF" />
            </View>
          }
          border="solid"
          onPress={openDocument}
          style={styles.row}
        />
        <Typography size={14}>
          By pressing Continue, I confirm that I have read and understood the Key Features Document for this
          portfolio and that I will inform Brimvale if I have any questions.
        </Typography>
      </SheetPage>
    </BottomSheet>
  )
}
