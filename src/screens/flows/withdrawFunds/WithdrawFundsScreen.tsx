import { Header } from '@/components'
import { useAppSelector } from '@/hooks'
import type { ScreenProps } from '@/services'
import { getPortfolio, isSIPP } from '@/store'
import { Layout } from '@/ui'
import { SIPPWithdraw } from './SIPPWithdraw'
import { WithdrawForm } from './WithdrawForm'

export const WithdrawFundsScreen = ({ route }: ScreenProps<'WithdrawFundsScreen'>) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, route.params.portfolioId))
  if (isSIPP(portfolio)) return <SIPPWithdraw />
  return (
    <Layout keyboard customHeader>
      <Header title="Withdraw cash" hasBackButton />
      {portfolio && <WithdrawForm portfolio={portfolio} />}
    </Layout>
  )
}
