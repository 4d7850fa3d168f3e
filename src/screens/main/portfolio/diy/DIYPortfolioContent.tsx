import { useState } from 'react'
import type { Portfolio } from '@/api'
import { PeriodType } from '@/store'
import { PortfolioBalance } from '../cards/PortfolioBalance'
import { DIYCards } from '../facts/DIYCards'
import { SecurityList } from '../holdings/SecurityList'
import { PortfolioPage } from '../PortfolioPage'
import { Charts } from './Charts'
import { FooterButtons } from './FooterButtons'
import { KeyInformation } from './KeyInformation'
import { OrdersPlaced } from './OrdersPlaced'

type DIYPortfolioContentProps = { portfolio: Portfolio; defaultDIYChart?: string }

/** The page of a portfolio whose ETFs the client has picked, block by block. */
export const DIYPortfolioContent = ({ portfolio, defaultDIYChart }: DIYPortfolioContentProps) => {
  const [period, setPeriod] = useState(PeriodType.MAX)
  return (
    <PortfolioPage portfolio={portfolio} footer={<FooterButtons portfolio={portfolio} />}>
      <OrdersPlaced portfolio={portfolio} />
      <PortfolioBalance portfolio={portfolio} />
      <DIYCards portfolio={portfolio} />
      <Charts {...{ portfolio, period, defaultDIYChart }} onChangePeriod={setPeriod} />
      <KeyInformation />
      <SecurityList portfolio={portfolio} period={period} />
    </PortfolioPage>
  )
}
