import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { SystemSheetService } from '@/services'
import { createStore, getCurrentFlow, getDraftPortfolio, getParameters, PortfolioActions } from '@/store'
import { aPortfolio, aPortfolioSecurity, withStore } from '@/testing'
import { BottomSheetsContainer } from './BottomSheetsContainer'

type MockProps = BottomSheetModalProps & { ref: React.Ref<object> }

// The platform's sheet with its footer, drawn from the moment it is presented.
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle, useState } = jest.requireActual<typeof import('react')>('react')
  const BottomSheetModal = ({ ref, children, footerComponent: Footer }: MockProps) => {
    // A mock can't reach what the compiler imports.
    'use no memo'
    const [isShown, setIsShown] = useState(false)
    useImperativeHandle(ref, () => ({ present: () => setIsShown(true), dismiss: () => {} }))
    return (
      isShown && (
        <>
          {children as React.ReactNode}
          {Footer && <Footer animatedFooterPosition={0 as never} />}
        </>
      )
    )
  }
  return {
    ...jest.requireActual('@gorhom/bottom-sheet/mock'),
    BottomSheetModal,
    BottomSheetFooter: ({ children }: { children: React.ReactNode }) => children,
  }
})

const draw = async () => {
  const { store } = await createStore()
  render(<BottomSheetsContainer />, { wrapper: withStore(store) })
  return store
}

test('the weights of the portfolio named last are set anew, from zero', async () => {
  const store = await draw()
  const ids = [12, 13]
  store.dispatch(
    PortfolioActions.setPortfolios({
      portfolios: ids.map((id) => aPortfolio({ id, weights_setup_needed: true })),
    }),
  )
  store.dispatch(
    PortfolioActions.setPortfoliosSecurities(
      ids.map((portfolioId) => ({
        portfolioId,
        securities: [aPortfolioSecurity({ security_id: portfolioId * 10 })],
      })),
    ),
  )
  for (const portfolioId of ids)
    act(() => SystemSheetService.present('HoldingsChangedSheet', { portfolioId }))
  fireEvent.press(await screen.findByText('Adjust portfolio weights'))

  await waitFor(() => expect(getCurrentFlow(store.getState())).toBe('portfolio-edit-diy-weights'))
  expect(getParameters(store.getState())).toEqual({ portfolioId: 13 })
  expect(getDraftPortfolio(store.getState())).toMatchObject([{ security_id: 130, draft_weight: '0' }])
})

test('going on with an ETF that settles slowly runs the action asked for last', async () => {
  await draw()
  const [forgotten, onContinue] = [jest.fn(), jest.fn()]
  for (const action of [forgotten, onContinue])
    act(() => SystemSheetService.present('SettlementRiskDelaySheet', { onContinue: action }))
  fireEvent.press(await screen.findByText('Continue'))
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1))
  expect(forgotten).not.toHaveBeenCalled()
})
