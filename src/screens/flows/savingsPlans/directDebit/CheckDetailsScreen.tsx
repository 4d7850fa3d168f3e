import { StyleSheet, View } from 'react-native'
import { InfoRow, LoadFailure } from '@/components'
import type { ScreenProps } from '@/services'
import { formatMoney } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { AccountRows } from './AccountRows'
import { formatPaymentDay } from './fields'
import { useCheckDetails } from './useCheckDetails'

const { margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: margin } })

/** The last look at a direct debit before it is sent. */
export const CheckDetailsScreen = ({ route: { params } }: ScreenProps<'CheckDetailsScreen'>) => {
  const { isIO, owner, nominatedAccount, doubt, destination, handleConfirm } = useCheckDetails(params)
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        <Heading align="center">Check Your Details</Heading>
        <Typography size={14} align="center">
          Please confirm the details of your Direct Debit setup
        </Typography>
        <View>
          <AccountRows holder={owner} account={nominatedAccount} />
          <InfoRow label="Monthly payment">{formatMoney(params.amount, { isFloat: true })}</InfoRow>
          <InfoRow label="On or around">{formatPaymentDay(params.day_of_month)}</InfoRow>
          <InfoRow label="To">{destination}</InfoRow>
        </View>
        {doubt && <LoadFailure {...doubt} />}
      </Content>
      <Footer type="paper">
        <Button
          title="Confirm details"
          block
          loading={isIO}
          disabled={isIO || Boolean(doubt)}
          onPress={handleConfirm}
        />
      </Footer>
    </Layout>
  )
}
