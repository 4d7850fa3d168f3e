/*
 * Opens the screen on its form while two requests are held back, and checks that the form appears
 * only after their release.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native'
import type { ScreenProps } from '@/services'
import { ReportsTabs } from '@/services'
import { isKnown } from '@/store'
import { setUpApp, withScreen } from '@/testing'
import { ReportsScreen } from './ReportsScreen'

// The list pane renders nothing here, as the test is about the form.
jest.mock('./list/ReportListContent', () => ({ ReportListContent: () => null }))

const app = setUpApp()

test('no report is ordered before the earlier ones are known: one of them would pass for it when its answer is lost', async () => {
  await app.logIn()
  for (const path of ['/reports/', '/client/documents/']) await app.hold(path)
  const props = { route: { params: { initialTab: ReportsTabs.CreateReportTab } } }
  render(<ReportsScreen {...(props as ScreenProps<'ReportsScreen'>)} />, { wrapper: withScreen(app.store) })
  // These are the form's other needs. Once they are known, the reports alone can be what keeps the
  // form away.
  const others = ['client', 'portfolios', 'presets', 'reportTypes'] as const
  await waitFor(() => expect(isKnown(app.store.getState(), others)).toBe(true))
  const form = /^You can create custom reports/
  expect(screen.queryByText(form)).toBeNull()
  await act(() => app.release())
  await screen.findByText(form)
})
