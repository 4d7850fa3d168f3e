import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse, OpenBankingFields } from '@/api'
import { NotificationApi, PortfolioApi, RecurringPaymentApi } from '@/api'
import { useOpenBankingPayment } from '@/hooks'
import { PortfolioActions } from '@/store'
import { aPortfolio, setUpApp, watchReports, withScreen } from '@/testing'
import { getAutoInvestLine } from './autoInvest'
import { useCheckMandateStatus } from './recurringPayment/useCheckMandateStatus'

const app = setUpApp()
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const portfolioId = 14
const portfolio = aPortfolio({ id: portfolioId, manage_type: 'DIY', is_autoinvest_enabled: false })
const fields = { portfolio_id: portfolioId, amount: '50', enable_autoinvest: true } as OpenBankingFields

const answer =
  <Body,>(data: Body, delay = 0) =>
  () =>
    new Promise<ApiResponse<Body>>((resolve) => {
      const response = { ok: true, status: 200, data, headers: {}, config: { headers: {} } }
      setTimeout(() => resolve(response), delay)
    })

/** Each calls back when the page of the new plan opens. */
const ways = {
  'that the bank has just allowed': (onOpen: () => void) => {
    const reports = watchReports(app.store)
    app.store.subscribe(() => reports.length > 0 && onOpen())
    renderHook(() => useCheckMandateStatus({ mandateId: 1, portfolioId }), { wrapper: withScreen(app.store) })
  },
  'that an earlier mandate covers': (onOpen: () => void) => {
    const { result } = renderHook(useOpenBankingPayment, { wrapper: withScreen(app.store) })
    act(() => void result.current.createPayment(fields).then(onOpen))
  },
}

const mayBeOff = 'AutoInvest may be turned off when you have pending orders or incoming ISA assets'

test.each(
  Object.entries(ways).flatMap(([way, open]) => [
    [way, 'on, once that is known', 1000, 'on', open] as const,
    [way, 'perhaps off, when that takes too long', 60_000, mayBeOff, open] as const,
  ]),
)('the page of a plan %s opens with AutoInvest %s', async (_way, _line, delay, expected, open) => {
  await app.reset()
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  jest.useFakeTimers()
  const isOn = { ...portfolio, is_autoinvest_enabled: true }
  jest.spyOn(PortfolioApi, 'fetchPortfolio').mockImplementation(answer(isOn, delay))
  jest.spyOn(NotificationApi, 'fetchNotificationPanels').mockImplementation(answer([]))
  jest
    .spyOn(RecurringPaymentApi, 'getOpenBankingPayments')
    .mockImplementation(answer({ open_banking: [], direct_debit: [] }))
  jest.spyOn(RecurringPaymentApi, 'getMandateStatus').mockImplementation(answer({ status: 'AUTHORIZED' }))
  jest
    .spyOn(RecurringPaymentApi, 'createOpenBankingPayment')
    .mockImplementation(answer({ status: 'successful', authorise_url: null }))

  const lines: unknown[] = []
  open(() => lines.push(getAutoInvestLine(app.store.getState(), portfolioId, 'on')))
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(lines[0]).toBe(expected)
})
