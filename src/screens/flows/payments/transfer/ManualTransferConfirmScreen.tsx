/*
 * Shows the bank details, reference and amount that the client copies into their own bank's
 * transfer form. The hook reads them from the store by the route's portfolio and handles the three
 * ways out: closing, cancelling the announced transaction and agreeing to transfer. Nothing here
 * sends money; the client does that at their bank.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { formatMoney } from '@/services'
import { isCash } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Icon, Layout } from '@/ui'
import { TransferDetail } from './TransferDetail'
import { useManualTransferConfirmScreen } from './useManualTransferConfirmScreen'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: margin },
  instruction: { flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
  instructionText: { flex: 1 },
})

/** Where the client's bank is to send the money. */
export const ManualTransferConfirmScreen = ({ route }: ScreenProps<'ManualTransferConfirmScreen'>) => {
  // The amount travels as a route parameter and is only formatted here. The transaction's id is
  // optional, and without it there is nothing to cancel, so the cancel button is left out; the
  // check is against undefined, so an id of 0 would still show it.
  const { credit, transactionId } = route.params
  // While a cancellation runs, isIO disables both footer buttons, so the client can't confirm a
  // transfer that is just being cancelled or cancel it twice. Close in the header stays available.
  const { isIO, portfolio, reference, requisites, handleCancelTransaction, handleSubmit, handleClose } =
    useManualTransferConfirmScreen(route.params)
  return (
    <Layout>
      <Header
        title={isCash(portfolio) ? 'Add cash' : ''}
        rightPartText="Close"
        onRightPartClick={handleClose}
      />
      <Content scrollable style={styles.page}>
        <Heading>Brimvale bank details for your transfer</Heading>
        <View style={styles.instruction}>
          <Icon size={24} source="attentionGreen" />
          <Typography size={14} style={styles.instructionText}>
            Please instruct your bank to transfer your funds using these details:
          </Typography>
        </View>
        <View>
          <TransferDetail label="Payee name" value={requisites.bank_title} />
          <TransferDetail label="Sort code" value={requisites.sort_code} />
          <TransferDetail label="Bank account number" value={requisites.account_number} />
          <TransferDetail label="Reference" value={reference} />
          <TransferDetail label="Amount" value={formatMoney(credit, { isFloat: true })} canCopy={false} />
        </View>
        <Typography size={14}>You can also set up standing orders using the same instructions</Typography>
      </Content>
      <Footer>
        {transactionId !== undefined && (
          <Button
            title="I won’t be making this transfer"
            type="outline"
            block
            loading={isIO}
            disabled={isIO}
            onPress={handleCancelTransaction}
          />
        )}
        <Button title="OK, I will transfer the funds" block disabled={isIO} onPress={handleSubmit} />
      </Footer>
    </Layout>
  )
}
