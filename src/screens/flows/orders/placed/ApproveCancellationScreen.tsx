import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { CancellationMessage } from './CancellationMessage'
import { useApproveCancellation } from './useApproveCancellation'

export const ApproveCancellationScreen = ({ route }: ScreenProps<'ApproveCancellationScreen'>) => {
  const { isGone, isLoading, handleCancelOrders } = useApproveCancellation(route.params)
  if (isGone)
    return (
      <Layout>
        <Header hasBackButton />
        <CancellationMessage title={'These orders have been\ncarried out or cancelled'} />
      </Layout>
    )
  return (
    <Layout>
      <Header hasBackButton />
      <CancellationMessage title={'Are you sure you want to\ncancel your orders?'}>
        {'Orders can only be cancelled before\n2pm or after 7pm daily. Any funds from cancelled orders will ' +
          'remain as uninvested cash within the portfolio.'}
      </CancellationMessage>
      <Footer type="paper">
        <Button
          title="Cancel orders"
          block
          loading={isLoading}
          disabled={isLoading}
          onPress={handleCancelOrders}
        />
      </Footer>
    </Layout>
  )
}
