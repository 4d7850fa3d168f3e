import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { clipboard } from '@/device'
import { NotificationService } from '@/services'
import { CopyTypography } from './CopyTypography'

const copy = jest.spyOn(clipboard, 'copy')
const showSuccess = jest.spyOn(NotificationService, 'showSuccess').mockImplementation(() => {})

it.each([
  ['a value', 'BV-1', true, ['BV-1'], ['Client reference copied']],
  ['an empty value', '', true, [''], ['Client reference copied']],
  ['no value', undefined, true, [], []],
  ['a value that the clipboard refuses', 'BV-1', false, ['BV-1'], []],
])('copies %s', async (_, copyValue, isTaken, copied, shown) => {
  copy.mockReset().mockImplementation(() => (isTaken ? Promise.resolve() : Promise.reject(new Error('no'))))
  showSuccess.mockClear()
  render(
    <CopyTypography copyValue={copyValue} label="Client reference">
      reference
    </CopyTypography>,
  )
  await act(async () => fireEvent.press(screen.getByText('reference')))
  expect(copy.mock.calls.flat()).toEqual(copied)
  expect(showSuccess.mock.calls.flat()).toEqual(shown)
})
