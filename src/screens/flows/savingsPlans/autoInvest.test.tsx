/*
 * Checks what the store knows at the moment when the page of a new plan opens. Two ways lead
 * there: the check of a mandate that the bank has just allowed, and a payment that an earlier
 * mandate covers. Each test fakes the platform's answers and the clock, notes the state at each
 * opening, and judges the first note.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse, OpenBankingFields, OpenBankingPayment } from '@/api'
import { NotificationApi, PortfolioApi, RecurringPaymentApi } from '@/api'
import { useOpenBankingPayment } from '@/hooks'
import { getPortfolioOpenBankingPayments, PortfolioActions } from '@/store'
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

const list = (...plans: Partial<OpenBankingPayment>[]) => ({
  open_banking: plans as OpenBankingPayment[],
  direct_debit: [],
})
const listed = list({ id: 1, portfolio_id: portfolioId, amount: '50' })

/**
 * Makes a mock that answers after a delay on the faked clock. A status such as 500 sets ok to
 * false but still resolves, so a failure is a response here, not a rejection.
 */
const answer =
  <Body,>(data: Body, delay = 0, status = 200) =>
  () =>
    new Promise<ApiResponse<Body>>((resolve) => {
      const response = { ok: status === 200, status, data, headers: {}, config: { headers: {} } }
      setTimeout(() => resolve(response), delay)
    })

/** Each calls back when the page of the new plan opens. */
const ways = {
  'that the bank has just allowed': (onOpen: () => void) => {
    const reports = watchReports(app.store)
    // Calls back again at each later change of the store once there is a report, which is why the
    // tests read the first note alone.
    app.store.subscribe(() => reports.length > 0 && onOpen())
    renderHook(() => useCheckMandateStatus({ mandateId: 1, portfolioId }), { wrapper: withScreen(app.store) })
  },
  'that an earlier mandate covers': (onOpen: () => void) => {
    const { result } = renderHook(useOpenBankingPayment, { wrapper: withScreen(app.store) })
    act(() => void result.current.createPayment(fields).then(onOpen))
  },
}

/** Lets the bank allow the plan, and the platform answer the loads that follow like this. */
const allowPlan = async (
  fetchPortfolio: typeof PortfolioApi.fetchPortfolio,
  getPlans: typeof RecurringPaymentApi.getOpenBankingPayments,
) => {
  // Awaited before the clock is faked: a timer in it would stand still afterwards.
  await app.reset()
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  jest.useFakeTimers()
  jest.spyOn(PortfolioApi, 'fetchPortfolio').mockImplementation(fetchPortfolio)
  jest.spyOn(NotificationApi, 'fetchNotificationPanels').mockImplementation(answer([]))
  const decisions = [
    jest.spyOn(RecurringPaymentApi, 'getMandateStatus').mockImplementation(answer({ status: 'AUTHORIZED' })),
    jest
      .spyOn(RecurringPaymentApi, 'createOpenBankingPayment')
      .mockImplementation(answer({ status: 'successful' })),
  ]
  // The list stays empty until one of the two decisions has been asked for, so a load before that
  // can't bring the new plan in early.
  const isAllowed = () => decisions.some(({ mock }) => mock.calls.length > 0)
  jest
    .spyOn(RecurringPaymentApi, 'getOpenBankingPayments')
    .mockImplementation(() => (isAllowed() ? getPlans : answer(list()))())
}

test.each(
  Object.entries(ways).flatMap(([way, open]) => [
    [way, 'with the plan, however late the list comes', answer(listed, 8000), 1, open] as const,
    [way, 'without it, when the list fails', answer(listed, 8000, 500), 0, open] as const,
  ]),
)('the page of a plan %s opens %s', async (_way, _line, getPlans, expected, open) => {
  await allowPlan(answer(portfolio), getPlans)
  const known: number[] = []
  open(() => known.push(getPortfolioOpenBankingPayments(app.store.getState(), portfolioId).length))
  // The list comes after 8000 ms and the clock runs for 9000, so a page that opened without
  // waiting would note 0 plans where 1 is expected.
  await act(() => jest.advanceTimersByTimeAsync(9000))
  expect(known[0]).toBe(expected)
})

const mayBeOff = 'AutoInvest may be turned off when you have pending orders or incoming ISA assets'

test.each(
  Object.entries(ways).flatMap(([way, open]) => [
    [way, 'on, once that is known', 1000, 'on', open] as const,
    [way, 'perhaps off, when that takes too long', 60_000, mayBeOff, open] as const,
  ]),
)('the page of a plan %s opens with AutoInvest %s', async (_way, _line, delay, expected, open) => {
  // The answer says that AutoInvest is on, while the stored portfolio says off. It comes after
  // 1000 ms in the first case; in the second it would take 60,000, but the clock stops at 10,000,
  // so the page must open without it.
  await allowPlan(answer({ ...portfolio, is_autoinvest_enabled: true }, delay), answer(list()))
  const lines: unknown[] = []
  open(() => lines.push(getAutoInvestLine(app.store.getState(), portfolioId, 'on')))
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(lines[0]).toBe(expected)
})
