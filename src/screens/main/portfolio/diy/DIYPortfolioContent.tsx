import type { Portfolio } from '@/api'
import { Button } from '@/ui'
import { PortfolioBalance } from '../cards/PortfolioBalance'
import { PortfolioPage } from '../PortfolioPage'
import { useInvest } from './useInvest'

/** The page of a portfolio whose ETFs the client has picked. */
export const DIYPortfolioContent = ({ portfolio }: { portfolio: Portfolio }) => {
  const handleInvest = useInvest(portfolio)
  return (
    <PortfolioPage portfolio={portfolio} footer={<Button title="Invest" block onPress={handleInvest} />}>
      <PortfolioBalance portfolio={portfolio} />
    </PortfolioPage>
  )
}
