/*
 * Asks for an amount to pay into one portfolio by instant transfer. The hook supplies the form
 * control, the portfolio, its allowances and the handlers, and the screen hands them to the field
 * and the notes. The kind of portfolio decides what stands around the field: an allowance line for
 * an ISA or a SIPP, and the AutoInvest note, which draws nothing unless the portfolio is
 * self-managed.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { isISA, isSIPP } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { AllowanceLine } from '../amount/AllowanceLine'
import { AmountField } from '../amount/AmountField'
import { AutoInvestNote } from '../amount/AutoInvestNote'
import { useInstantPaymentAmount } from './useInstantPaymentAmount'

const { grid, margin } = Metrics

/**
 * `flexGrow` lets short content fill the height, so that it can be centred, while longer content
 * still scrolls. A function of the theme, because the note's colour comes from it.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 6 },
    amount: { gap: grid * 2 },
    note: { color: colors.contentOnBackgroundMinor },
  })

/** The amount of a payment from a linked account; the client approves it at the bank. */
export const InstantPaymentAmountScreen = ({ route }: ScreenProps<'InstantPaymentAmountScreen'>) => {
  const styles = useStyleSheet(styleSheetCreator)
  // While `isIO` is true the field can't be edited and Continue can't be pressed, so the amount on
  // show stays put.
  const { portfolio, isIO, ...payment } = useInstantPaymentAmount(route.params)
  return (
    <Layout keyboard customHeader>
      <Header title={payment.headerTitle} hasBackButton />
      <Content scrollable style={styles.page}>
        <Heading size={20} align="center">
          How much do you want to add?
        </Heading>
        <View style={styles.amount}>
          <AmountField
            control={payment.control}
            portfolioId={route.params.portfolioId}
            size="big"
            editable={!isIO}
          />
          {isISA(portfolio) && (
            <AllowanceLine wrapper="ISA" allowance={payment.ISAAllowance} align="center" />
          )}
          {isSIPP(portfolio) && (
            <AllowanceLine wrapper="SIPP" allowance={payment.SIPPAllowance} align="center" />
          )}
        </View>
        <AutoInvestNote portfolio={portfolio} onPress={payment.handleAutoInvest} />
        <Typography size={14} align="center" style={styles.note}>
          Instant bank transfers are subject to payment limits and secure open banking authorisation. These
          can vary between banks.
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block loading={isIO} disabled={isIO} onPress={payment.handleContinue} />
      </Footer>
    </Layout>
  )
}
