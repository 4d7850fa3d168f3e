/*
 * Shows a sheet that names one portfolio, offers its key features document and carries on with the
 * caller's next step when the client presses Continue. The caller's parameters come in through
 * `setParams`, which splits them: the callback goes to `useNextStep`, the rest into state. From
 * that state the sheet takes either the default portfolio, with a fixed name and its own document
 * link, or a preset that it looks up in the store.
 */
import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { KeyFeaturesRow } from '@/components'
import { useAppSelector } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage, useBottomSheet, useBrimvaleLinks } from '@/sheets'
import { getPreset } from '@/store'
import { Typography } from '@/theme'
import { Button, Footer, Heading } from '@/ui'
import { useNextStep } from '../useNextStep'

type Parameters = SystemSheets['KeyFeaturesDocumentSheet']

/** Asks the client to read about a managed portfolio before its plan is saved. */
export const KeyFeaturesDocumentSheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Empty until `setParams` runs, which is why both fields are optional and the name can fall back
  // to an empty string.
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

  // Runs the stored step before the dismissal, so a step that throws leaves the sheet open.
  // `ProjectionsWarningSheet` does the two in the opposite order.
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
        <KeyFeaturesRow
          preset={preset}
          name={name}
          onPress={isDefaultPortfolio ? handleDefaultSIPPKeyFeaturesDocument : undefined}
        />
        <Typography size={14}>
          By pressing Continue, I confirm that I have read and understood the Key Features Document for this
          portfolio and that I will inform Brimvale if I have any questions.
        </Typography>
      </SheetPage>
    </BottomSheet>
  )
}
