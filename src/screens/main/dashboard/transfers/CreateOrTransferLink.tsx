/*
 * Draws a row that opens a sheet with up to three choices: create a portfolio, transfer an ISA or
 * transfer a pension. A choice closes the sheet and runs either the caller's onCreate or a handler
 * from useTransferStart. That hook also supplies the ref and the continuation for the separate
 * SIPPSheet.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useClientRights, usePensionTransferTitle } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SIPPSheet, useBottomSheetFooter } from '@/sheets'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'
import { AddRow } from '../AddRow'
import { useTransferStart } from './useTransferStart'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ sheet: { padding: margin, gap: grid * 2 } })

const title = 'Create Portfolio or Transfer'

/** For a client who may hold an ISA or a pension: the link, and the sheet in which they choose. */
export const CreateOrTransferLink = ({ onCreate }: { onCreate: () => void }) => {
  const newSheetRef = useRef<BottomSheetHandle>(null)
  // These rights only add the transfer rows; "Create portfolio" is there without a condition.
  const { isAllowedISA, isAllowedSIPP } = useClientRights()
  const { transferSIPPSheetRef, handleTransferISA, handleTransferSIPP, startTransferSIPP } = useTransferStart(
    'CreatePortfolioTransferSheet',
  )
  const pensionTitle = usePensionTransferTitle()
  const { footerBottomInset } = useBottomSheetFooter()

  // Closes this sheet before acting, so that it is already on its way out if the action presents
  // another one.
  const choose = (act: () => void) => {
    newSheetRef.current?.dismiss()
    act()
  }
  // SIPPSheet stands beside the first sheet, not inside it, so its place in the tree doesn't
  // depend on the content of the one being dismissed.
  return (
    <>
      <AddRow title={title} onPress={() => newSheetRef.current?.present()} />
      <BottomSheet ref={newSheetRef} height="CONTENT_HEIGHT">
        <View style={[styles.sheet, { paddingBottom: margin + footerBottomInset }]} testID="create-sheet">
          <Heading>{title}</Heading>
          <AddRow title="Create portfolio" onPress={() => choose(onCreate)} />
          {isAllowedISA && (
            <AddRow icon="arrowInCircle" title="Transfer an ISA" onPress={() => choose(handleTransferISA)} />
          )}
          {isAllowedSIPP && (
            <AddRow icon="arrowInCircle" title={pensionTitle} onPress={() => choose(handleTransferSIPP)} />
          )}
        </View>
      </BottomSheet>
      <SIPPSheet ref={transferSIPPSheetRef} onContinue={startTransferSIPP} />
    </>
  )
}
