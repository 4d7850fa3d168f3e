import { StyleSheet } from 'react-native'
import { BankAccountCard, BankAccountStatus, LoadFailure } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Anchor, Button, Content, Footer, Layout } from '@/ui'
import { BankNotVerified } from '../BankNotVerified'
import { AmountField, ConfirmCheckbox, FrequencyField, PaymentDayField } from './fields'
import { Labelled } from './Labelled'
import { useRecurringPaymentSetup } from './useRecurringPaymentSetup'

const { margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: margin },
  account: { gap: margin },
})

/** How often, on which day and how much a plan by open banking pays. */
export const RecurringPaymentSetupScreen = ({ route }: ScreenProps<'RecurringPaymentSetupScreen'>) => {
  const {
    control,
    scrollableRef,
    isIO,
    isBankErrorVisible,
    nominatedAccount,
    doubt,
    isAwaitingApproval,
    handleContinue,
  } = useRecurringPaymentSetup(route.params)
  return (
    <Layout keyboard>
      <Content ref={scrollableRef} scrollable style={styles.page}>
        <Anchor name="frequency">
          <FrequencyField control={control} isFixed={isIO} />
        </Anchor>
        <PaymentDayField control={control} isFixed={isIO} />
        <Anchor name="amount">
          <AmountField control={control} isFixed={isIO} />
        </Anchor>
        {doubt && <LoadFailure {...doubt} />}
        {nominatedAccount && (
          <Anchor name="nominated-account" style={styles.account}>
            {isBankErrorVisible && <BankNotVerified />}
            <Labelled label="From">
              <BankAccountCard account={nominatedAccount}>
                {isAwaitingApproval && <BankAccountStatus status="awaiting" />}
              </BankAccountCard>
            </Labelled>
          </Anchor>
        )}
        <Labelled label="Payment Reference">
          <Typography>Brimvale</Typography>
        </Labelled>
        <ConfirmCheckbox control={control} />
      </Content>
      <Footer type="paper">
        <Button
          title="Continue"
          block
          loading={isIO}
          disabled={isIO || Boolean(doubt)}
          onPress={handleContinue}
        />
        <Typography size={12} align="center">
          We will securely transfer you to your bank for authentication
        </Typography>
      </Footer>
    </Layout>
  )
}
