import { StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Anchor, Button, Content, Footer, Layout, Picture, TextLink } from '@/ui'
import { BankNotVerified } from '../BankNotVerified'
import { AccountRows } from './AccountRows'
import { DirectDebitGuaranteeSheet } from './DirectDebitGuaranteeSheet'
import { ConfirmCheckbox, MonthlyInvestmentField, PaymentDayField } from './fields'
import { useDirectDebitSetup } from './useDirectDebitSetup'

const { margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: margin },
  guarantee: { flexDirection: 'row', alignItems: 'center', gap: margin },
  guaranteeText: { flex: 1 },
  logo: { width: 84, height: 36 },
})

/** How much a direct debit collects, and when. It also changes the amount of a plan, and leads to its stop. */
export const DirectDebitSetupScreen = ({ route }: ScreenProps<'DirectDebitSetupScreen'>) => {
  const {
    isIO,
    control,
    scrollableRef,
    isBankErrorVisible,
    planDay,
    contact,
    nominatedAccount,
    doubt,
    directDebitGuaranteeSheetRef,
    handleShowGuarantee,
    handleStopMonthlyPayment,
    handleContinue,
  } = useDirectDebitSetup(route.params)
  return (
    <Layout keyboard>
      <Content ref={scrollableRef} scrollable style={styles.page}>
        <Anchor name="amount">
          <MonthlyInvestmentField control={control} isFixed={isIO} />
        </Anchor>
        <Anchor name="day-of-month">
          <PaymentDayField
            control={control}
            isFixed={isIO}
            planDay={planDay}
            onStop={handleStopMonthlyPayment}
          />
        </Anchor>
        <Typography size={14}>You are setting up Direct Debit with the following details:</Typography>
        {isBankErrorVisible && <BankNotVerified />}
        <View>
          <AccountRows holder={contact} account={nominatedAccount} />
        </View>
        {doubt && <LoadFailure {...doubt} />}
        <View style={styles.guarantee}>
          <Typography size={12} style={styles.guaranteeText}>
            Your payments are protected by the{' '}
            <TextLink size={12} onPress={handleShowGuarantee}>
              Direct Debit Guarantee
            </TextLink>
          </Typography>
          <Picture source="screens.flows.directDebit.logo" contentFit="contain" style={styles.logo} />
        </View>
        <ConfirmCheckbox control={control} />
      </Content>
      <Footer>
        <Button
          title="Continue"
          block
          loading={isIO}
          disabled={isIO || Boolean(doubt)}
          onPress={handleContinue}
        />
      </Footer>
      <DirectDebitGuaranteeSheet ref={directDebitGuaranteeSheetRef} />
    </Layout>
  )
}
