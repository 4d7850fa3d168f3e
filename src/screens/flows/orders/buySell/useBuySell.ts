import { useState } from 'react'
import { useTabs } from '@/components'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useAppSelector, useIO, usePortfolioMoney, usePortfolioSecuritiesIO, useRefreshing } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { trackPortfolio } from '@/services'
import { fetchPortfolioIO, getISAAllowance, getPortfolio, loadPortfolios } from '@/store'
import { getBuyLimits, isTransferFromGIAToISA } from './buyLimits'
import { judgeTrading } from './trading'
import { useCreateOrder } from './useCreateOrder'
import { useOrderSecurities } from './useOrderSecurities'

/** The tabs. */
export enum SectionType {
  Buy,
  Sell,
}

/** Milliseconds in which the sheet with the portfolios closes. */
const sheetTime = 250

export const useBuySell = ({ portfolioId, securityId, type }: TunnelsRoutes['BuySellScreen']) => {
  const { runLoad } = useIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { isLoading, createOrder } = useCreateOrder()
  const { activeTabIndex, setActiveTab } = useTabs(type === 'SELL' ? SectionType.Sell : SectionType.Buy)
  const { control, handleSubmit, hasAmount, checkAmount, recheckError, setAmount, clearAmount } =
    useAmountForm()
  const [cashPortfolioId, setCashPortfolioId] = useState(portfolioId)

  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const cashPortfolio = useAppSelector((state) => getPortfolio(state, cashPortfolioId))
  const ISAAllowance = useAppSelector(getISAAllowance)
  const { security, orderSecurities } = useOrderSecurities({ portfolioId, securityId })
  const { openAddFunds } = usePortfolioMoney()
  const isAlone = securityId !== undefined
  const isSelling = activeTabIndex === SectionType.Sell
  const availableValue = isAlone ? security?.available_value : portfolio?.available_securities_value

  const sendOrder = ({ amount }: AmountForm) => {
    const order = { portfolio_id: portfolioId, security_id: securityId, amount: finishAmount(amount) }
    return isSelling
      ? createOrder({ ...order, type: 'SELL' }, { endsAutoInvest: portfolio?.is_autoinvest_enabled === true })
      : createOrder({ ...order, type: 'BUY', cash_from: cashPortfolioId }, { endsAutoInvest: false })
  }

  const handleActiveTab = (tab: SectionType) => {
    clearAmount()
    setActiveTab(tab)
  }

  /** The platform's own figure, to the last digit: nothing is left over. */
  const handleSellAll = () => {
    setAmount(availableValue ?? '0')
    checkAmount()
  }

  const handleSelectCash = (id: number) => {
    // Its sheet may have opened together with the press on "Review order".
    if (isLoading) return
    setCashPortfolioId(id)
    if (hasAmount()) setTimeout(checkAmount, sheetTime)
  }

  const handleAddCash = () => {
    trackPortfolio('add_cash', portfolio)
    return openAddFunds(portfolioId, { keepsOrder: true })
  }

  const { isRefreshing, handleRefresh } = useRefreshing(async (how) => {
    // Any portfolio's cash may pay.
    await (isSelling
      ? runLoad(fetchPortfolioIO, { portfolioId }, how)
      : runLoad(loadPortfolios, undefined, how))
    if (isAlone) await fetchPortfolioSecuritiesIO({ portfolioId }, how)
    recheckError()
  })

  return {
    ...judgeTrading(orderSecurities, { isSelling, isAlone }),
    isLoading,
    activeTabIndex,
    handleActiveTab,
    isRefreshing,
    handleRefresh,
    security,
    control,
    buyLimits: getBuyLimits(cashPortfolio, portfolio, ISAAllowance),
    cashSource: {
      portfolioId,
      cashPortfolioId,
      isTransferFromGIAToISA: isTransferFromGIAToISA(cashPortfolio, portfolio),
      isFixed: isLoading,
      onSelect: handleSelectCash,
      onAddCash: handleAddCash,
    },
    availableValue,
    handleSellAll,
    handleReviewOrder: () => handleSubmit(sendOrder)(),
  }
}

export type BuySell = ReturnType<typeof useBuySell>
