import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage, useSheetRef } from '@/sheets'
import { Typography } from '@/theme'
import { Button, Footer, Heading, Picture } from '@/ui'

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: 122, height: 52 },
})

const collector = 'GC re Brimvale (UK) Limited'

// The scheme prescribes these words.
const paragraphs = [
  'This Guarantee is offered by all banks and building societies that accept instructions to pay Direct Debits.',
  `If there are any changes to the amount, date or frequency of your Direct Debit, ${collector} will notify you (normally 3 working days) in advance of your account being debited or as otherwise agreed. If you request ${collector} to collect a payment, confirmation of the amount and date will be given to you at the time of the request.`,
  `If an error is made in the payment of your Direct Debit, by ${collector} or your bank or building society, you are entitled to a full and immediate refund of the amount paid from your bank or building society.`,
  `If you receive a refund you are not entitled to, you must pay it back when ${collector} asks you to.`,
  `You can cancel a Direct Debit at any time by simply contacting your bank or building society. Written confirmation may be required. Please also notify ${collector}.`,
]

export const DirectDebitGuaranteeSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  const sheetRef = useSheetRef(ref)
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper">
          <Button title="OK" block onPress={() => sheetRef.current?.dismiss()} />
        </Footer>
      }
    >
      <SheetPage>
        <Heading align="center">Direct Debit Guarantee</Heading>
        <Picture source="screens.flows.directDebit.logo" contentFit="contain" style={styles.logo} />
        {paragraphs.map((paragraph) => (
          <Typography key={paragraph} size={14}>
            {paragraph}
          </Typography>
        ))}
      </SheetPage>
    </BottomSheet>
  )
}
