import { StyleSheet } from 'react-native'
import { BankAccountCard, PaymentCard } from '@/components'
import type { ScreenProps } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { Labelled } from './Labelled'
import { MandateDetails } from './MandateDetails'
import { ProviderLinks } from './ProviderLinks'
import { useRecurringPayment } from './useRecurringPayment'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 6 } })

/** The page of a plan by open banking. */
export const RecurringPaymentScreen = ({ route: { params } }: ScreenProps<'RecurringPaymentScreen'>) => {
  const { payment, nominatedAccount, handleStopRecurringPayment } = useRecurringPayment(params)
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        {payment && <PaymentCard payment={payment} type="OPEN_BANKING" />}
        {nominatedAccount && (
          <Labelled label="From">
            <BankAccountCard account={nominatedAccount} />
          </Labelled>
        )}
        <MandateDetails portfolioId={params.portfolioId} />
      </Content>
      <Footer type="paper">
        {payment && (
          <Button title="Stop Savings Plan" type="outline" block onPress={handleStopRecurringPayment} />
        )}
        <Typography size={12} align="center">
          You can view <ProviderLinks />.
        </Typography>
      </Footer>
    </Layout>
  )
}
