import { useFeatureToggle, usePensionTransferTitle } from '@/hooks'
import { SIPPSheet } from '@/sheets'
import { AddRow } from '../AddRow'
import { useTransferStart } from './useTransferStart'

/** Offers a transfer at the end of an ISA's or a pension's section, or of the invitation to open one. */
export const TransferRow = ({ type }: { type: 'ISA' | 'SIPP' }) => {
  const { transferSIPPSheetRef, handleTransferISA, handleTransferSIPP, startTransferSIPP } =
    useTransferStart('DashboardScreen')
  const pensionTitle = usePensionTransferTitle()
  const account = useFeatureToggle('multiple-sipp-providers-transfer') ? 'account' : 'Vanguard account'
  if (type === 'ISA')
    return (
      <AddRow
        icon="arrowInCircle"
        title="Transfer an ISA"
        subtitle="Transfer an ISA from another provider"
        onPress={handleTransferISA}
      />
    )
  return (
    <>
      <AddRow
        icon="arrowInCircle"
        title={pensionTitle}
        subtitle={`Transfer a pension from your ${account}`}
        onPress={handleTransferSIPP}
      />
      <SIPPSheet ref={transferSIPPSheetRef} onContinue={startTransferSIPP} />
    </>
  )
}
