/*
 * Asks for the sort code and the number of the account to nominate, and shows the check that
 * follows. One hook serves both parts: it gives the fields their form control, the page its busy
 * state and the check its status. The button isn't tied to the validity of the numbers, so
 * pressing it with wrong ones brings up the field errors.
 */
import { StyleSheet, View } from 'react-native'
import { DocumentIdentityCheck } from '@/components'
import { Metrics, Typography } from '@/theme'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import { AccountNumberField, SortCodeField } from './fields'
import { useBankAccount } from './useBankAccount'

/**
 * No title is set for a failed check: the hook then waits 0 milliseconds, resets the status and
 * submits the step.
 */
const titles = {
  checking: 'Verifying your bank account details',
  success: 'Your bank account details have been verified',
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { gap: margin }, fields: { marginTop: grid * 2, gap: margin } })

/**
 * Both fields share one focus handler, because the numbers of a kept nomination are emptied as a
 * pair.
 */
export const BankAccount = (props: StepProps) => {
  const { isIO, control, gbgStatus, handleContinue, handleFocus } = useBankAccount(props)
  return (
    <>
      <StepPage title="Nominate bank account" isBusy={isIO} onContinue={handleContinue}>
        <View style={styles.page}>
          <Typography>
            {'Please nominate a bank account to be used for top\u2011ups and withdrawals'}
          </Typography>
          <View style={styles.fields}>
            <SortCodeField control={control} onFocus={handleFocus} />
            <AccountNumberField control={control} onFocus={handleFocus} />
          </View>
          <Typography size={14}>
            To be accepted, your bank account must be a UK current account registered in your name and address
            as listed on your Brimvale account. This account will be used for all withdrawals.
          </Typography>
          <Typography size={14}>
            Please note that only UK current accounts are accepted. We cannot accept Cash ISAs, credit cards,
            or savings accounts as your nominated bank account.
          </Typography>
        </View>
      </StepPage>
      <DocumentIdentityCheck status={gbgStatus} titles={titles} />
    </>
  )
}
