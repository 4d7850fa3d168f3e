import { act, renderHook } from '@testing-library/react-native'
import type { Client, ISATransferForm } from '@/api'
import { ClientApi, forgotten, NotificationApi, PortfolioApi } from '@/api'
import {
  ClientActions,
  FeatureActions,
  getActiveSIPPTransfers,
  getClient,
  getClientPanels,
  getCurrentFlow,
  getParameters,
  getPortfolio,
  PanelActions,
  PortfolioActions,
} from '@/store'
import { aClient, aPortfolio, setUpApp, watchRequests, withStore } from '@/testing'
import { usePortfolioOperations } from './usePortfolioOperations'
import { usePortfolioOperationsIO } from './usePortfolioOperationsIO'

const app = setUpApp()
const finishRequests = watchRequests()

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  app.store.dispatch(ClientActions.setClient({ client: aClient() }))
  await app.takeRequests()
})

const call = <Answer,>(run: (operations: ReturnType<typeof usePortfolioOperations>) => Promise<Answer>) => {
  const { current } = renderHook(usePortfolioOperations, { wrapper: withStore(app.store) }).result
  return act(() => run(current))
}

describe('a transfer into an ISA', () => {
  const portfolioId = 15
  const form: ISATransferForm = {
    portfolio_id: null,
    isa_provider_id: 3,
    isa_provider_name: null,
    isa_account: '87654321',
    transfer_current_year: 'YES',
    transfer_previous_years: 'ALL',
    previous_years_amount: null,
    transfer_details: true,
  }
  const begin = () =>
    call((operations) => operations.changeISAActiveStatus({ portfolioId, is_isa_transfer: true }))

  test.each([
    ['begins though the reload fails', 'GET', 'portfolio-transfer-isa'],
    ['doesn’t begin when it is refused', 'PATCH', ''],
  ])('%s', async (_, method, flowName) => {
    await app.addRule({ method, path: `/portfolios/${portfolioId}/`, status: 400, body: {} })
    await begin()
    expect(getCurrentFlow(app.store.getState())).toBe(flowName)
  })

  test('waits for the registration of a client who isn’t approved', async () => {
    app.store.dispatch(ClientActions.setClient({ client: aClient({ state: 'NOT_COMPLETED' }) }))
    await begin()
    expect(getCurrentFlow(app.store.getState())).toBe('client-registration')
    expect(getParameters(app.store.getState())).toEqual({
      portfolioId,
      nextFlow: { flowName: 'portfolio-transfer-isa', parameters: { portfolioId } },
    })
    expect(await app.takeRequests()).toEqual([])
  })

  test('that opens a new one ends with that portfolio and its progress in the store', async () => {
    app.store.dispatch(FeatureActions.setFeatures({ features: { 'altus-progress-bar': true } }))
    const { result } = await call((operations) => operations.sendTransferISAForm(form))
    const id = Number(result?.portfolio_id)
    expect(getPortfolio(app.store.getState(), id)).toMatchObject({ regulatory_type: 'ISA' })
    const paths = (await app.takeRequests()).map(({ path }) => path)
    expect(paths).toContain(`/portfolios/${id}/transfers-from-nominess/`)
  })

  test('leads to its portfolio, also when the answer names that by a text', async () => {
    const body = { portfolio_id: String(portfolioId), isa_provider_id: 3, jotform_link: null }
    await app.addRule({ path: '/portfolios/transfer-isa/', status: 200, body, carryOut: true })
    const { result } = await call((operations) =>
      operations.sendTransferISAForm({ ...form, portfolio_id: portfolioId }),
    )
    expect(result).toEqual({ ...body, portfolio_id: portfolioId })
  })

  test.each(['nothing can be reloaded', 'the reloads are from before'])(
    'that was filled in for the client isn’t offered again, though %s',
    async (how) => {
      const { dispatch, getState } = app.store
      await app.logIn('ben')
      const { data } = await ClientApi.fetch()
      // The form doesn't send the blank with which it was filled in.
      const prefill = { ...data?.isa_transfer_prefilled_data, isa_account: '12345678 ' }
      const client = { ...data, isa_transfer_prefilled_data: prefill } as Client
      const { data: panels } = await NotificationApi.fetchNotificationPanels({})
      dispatch(ClientActions.setClient({ client }))
      dispatch(PanelActions.setPanels({ panels }))
      const isOffered = () => getClientPanels(getState()).some(({ type }) => type === 'ISA_TRANSFER_PANEL')
      expect(isOffered()).toBe(true)

      if (how === 'the reloads are from before') {
        await app.addRule({ method: 'GET', path: '/client/', status: 200, body: client })
        await app.addRule({ method: 'GET', path: '/notifications/panels/', status: 200, body: panels })
      } else await app.addRule({ method: 'GET', path: '/**', status: 500, body: {}, times: 99 })
      await call((operations) =>
        operations.sendTransferISAForm({ ...form, isa_account: '12345678' }).finally(finishRequests),
      )
      expect([isOffered(), getClient(getState()).isa_transfer_prefilled_data]).toEqual([false, {}])
    },
  )

  test('isn’t told to anybody when its client signs out while the new portfolio is loaded', async () => {
    const { fetchPortfolios } = PortfolioApi
    jest.spyOn(PortfolioApi, 'fetchPortfolios').mockImplementationOnce(async (...values) => {
      await app.signOut()
      return fetchPortfolios(...values)
    })
    expect(await call((operations) => operations.sendTransferISAForm(form))).toEqual({ error: forgotten })
  })

  test('that never arrived isn’t mistaken for an old one which the refresh failed to load', async () => {
    app.store.dispatch(FeatureActions.setFeatures({ features: { 'altus-progress-bar': true } }))
    const portfolios = [aPortfolio({ id: portfolioId, regulatory_type: 'ISA' })]
    app.store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
    await app.addRule({ path: '/portfolios/transfer-isa/', status: 0 })
    const sameAsOld = { ...form, portfolio_id: portfolioId, isa_account: '12345678' }
    const { error } = await call((operations) => operations.sendTransferISAForm(sameAsOld))
    expect(error).toBeDefined()
  })
})

describe('a pension that is asked for', () => {
  const list = '/nominees-transfers/requests/'
  const ask = async (plan_number: string) => {
    const form = { provider: 11, plan_number, amount: '1500' }
    const { current } = renderHook(usePortfolioOperationsIO, { wrapper: withStore(app.store) }).result
    await act(async () => {
      await current.sendTransferSIPPFormIO({ ...form, part_type: 'FULL', asset_transfer_type: 'ENCASH' })
      await finishRequests()
    })
    expect(getActiveSIPPTransfers(app.store.getState()).at(-1)).toMatchObject(form)
  }

  beforeEach(() => app.store.dispatch(PortfolioActions.setActiveSIPPTransfers({ activeTransfers: [] })))

  test('is listed at once, and once, whatever the answers tell', async () => {
    await app.addRule({ path: list, status: 500, body: {}, times: 99 })
    for (const [plan_number, body] of [
      ['1234567', { id: 77 }],
      ['2345678', {}],
      ['3456789', {}],
    ] as const) {
      await app.addRule({ path: '/portfolios/sipp-transfer-request/', status: 200, body, carryOut: true })
      await ask(plan_number)
    }
    const ids = getActiveSIPPTransfers(app.store.getState()).map(({ id }) => id)
    expect([ids[0], new Set(ids).size]).toEqual([77, 3])
  })

  test('stays known though the list is from before', async () => {
    await app.addRule({ path: list, status: 200, body: [] })
    await ask('1234567')
  })
})
