/*
 * Checks the confirmation form from the outside: what the field accepts, when a code is sent, how
 * errors and blocks come and go, and what is announced. The tests play the part of the owner of
 * the state by rendering the form again with other props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { announce } from '@/device'
import { ResendStatus, SmsConfirmationState } from '@/hooks'
import { SmsConfirmationForm } from './SmsConfirmationForm'

jest.mock('../../device/announce', () => ({ announce: jest.fn() }))

type Props = Partial<ComponentProps<typeof SmsConfirmationForm>>

const onConfirm = jest.fn()
// The mocks are shared by all tests, so their calls must be cleared for the counts to hold.
beforeEach(() => jest.clearAllMocks())

const form = (props: Props = {}) => (
  <SmsConfirmationForm
    countdown={0}
    phone="+447700900456"
    isSent
    codeError=""
    resendStatus={ResendStatus.INITIAL}
    onConfirm={onConfirm}
    onResend={jest.fn()}
    onPressHelp={jest.fn()}
    {...props}
  />
)
const field = () => screen.getByLabelText('Confirmation code')
const enter = (text: string) => act(async () => fireEvent.changeText(field(), text))
/**
 * Props start from the defaults again on each change. One that is not repeated falls back, so
 * `change({ resendStatus })` also ends a check.
 */
const change = (props: Props) => act(async () => screen.rerender(form(props)))

test.each([
  ['12345', '12345', []],
  ['123456', '123456', ['123456']],
  ['12345678', '123456', ['123456']],
  ['123 456', '', []],
])('"%s" stands as "%s" and confirms %j', async (text, shown, confirmed) => {
  render(form())
  await enter(text)
  expect([field().props.value, onConfirm.mock.calls.flat()]).toEqual([shown, confirmed])
})

test('a wrong code comes back with its error, and is sent again only when it is typed again', async () => {
  render(form())
  await enter('000000')
  await change({ state: SmsConfirmationState.CHECKING })
  await change({ codeError: 'Incorrect code' })
  // The seventh digit is cut off, which leaves the code as it was: the error stays and nothing is
  // sent.
  await enter('0000001')
  expect([field().props.value, onConfirm.mock.calls.length]).toEqual(['000000', 1])
  expect(screen.getByText('Incorrect code')).toBeTruthy()

  // Taking a digit away is a real change, so the error goes and the sixth digit can complete the
  // code again.
  await enter('00000')
  expect(screen.queryByText('Incorrect code')).toBeNull()
  await enter('000000')
  expect(onConfirm).toHaveBeenCalledTimes(2)
})

test('a block is told when it comes, makes room for a check, and is told again on a press', async () => {
  const isTold = () => Boolean(screen.queryByText('Too many attempts. Blocked for 1 hour'))
  const resendStatus = ResendStatus.BLOCKED
  render(form())
  await change({ resendStatus })
  expect(isTold()).toBe(true)
  // The block lasts through the check, yet its notice must not come back by itself afterwards.
  await change({ resendStatus, state: SmsConfirmationState.CHECKING })
  await change({ resendStatus })
  expect(isTold()).toBe(false)
  fireEvent.press(screen.getByTestId('blocked-resend'))
  expect(isTold()).toBe(true)
})

test('a screen reader is told of the end of the countdown only', async () => {
  render(form({ countdown: 1 }))
  expect(screen.getByRole('button', { name: 'Resend in 1 second', disabled: true })).toBeTruthy()
  expect(announce).not.toHaveBeenCalled()
  await change({ countdown: 0 })
  expect(announce).toHaveBeenCalledWith('You can ask for another code', undefined)
})
