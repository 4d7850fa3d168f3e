/*
 * Presses the left button of `Header` and checks what follows, and in which order. The spies on
 * navigation and analytics write into the same list as the header's own handler, so one comparison
 * covers both.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { AnalyticService, navigationRef } from '@/services'
import { Header } from './Header'

const done: string[] = []

beforeEach(() => {
  // Without this the entries of one test would show up in the next.
  done.length = 0
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  // `trackBack` sends nothing without a route name.
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'a', name: 'SupportScreen' })
  jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => done.push('go back'))
  jest
    .spyOn(AnalyticService, 'trackEvent')
    .mockImplementation((name, values) => done.push(`${name} ${JSON.stringify(values)}`))
})

const record = 'back {"screen":"SupportScreen"}'
const onLeftPartClick = () => done.push('own')

// The four combinations of an own handler and a sheet.
test.each([
  [{}, [record, 'go back']],
  [{ onLeftPartClick }, [record, 'own']],
  [{ onLeftPartClick, isBottomSheet: true }, ['own']],
  [{ isBottomSheet: true }, ['go back']],
])('"back" is recorded before anything else happens, and never in a sheet: %j', (props, expected) => {
  render(<Header hasBackButton {...props} />)
  fireEvent.press(screen.getByTestId('back-button'))
  expect(done).toEqual(expected)
})

// An empty string isn't `undefined`, so `Header` draws the text button. That one calls the handler
// directly, past `trackBack`, hence no record.
test('a text takes the place of the arrow, also an empty one', () => {
  render(<Header hasBackButton leftPartText="" onLeftPartClick={onLeftPartClick} />)
  expect(screen.queryByTestId('back-button')).toBeNull()
  fireEvent.press(screen.getByTestId('header-left-button'))
  expect(done).toEqual(['own'])
})
