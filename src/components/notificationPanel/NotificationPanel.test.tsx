// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the platform marks its links so
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { NotificationPanel } from './NotificationPanel'

test('links stand in the text in place of their marks, and answer for themselves', async () => {
  const [onPress, onVerify] = [jest.fn(), jest.fn()]
  // `${unknown}` has no variable and must vanish, while `$5` lacks the braces of a mark and must
  // stay as it is.
  const description = {
    content: 'Please ${verify} it${unknown}, or ${verify} later for $5',
    variables: { verify: { label: 'check', onPress: onVerify } },
  }
  render(<NotificationPanel code="mail" type="CARD" description={description} onPress={onPress} />)
  expect(screen.getByText('Please check it, or check later for $5')).toBeTruthy()
  // Both `${verify}` marks become links that share one variable, and index 1 is the second of
  // them.
  fireEvent.press(screen.getAllByRole('link')[1]!)
  await waitFor(() => expect(onVerify).toHaveBeenCalledTimes(1))
  expect(onPress).not.toHaveBeenCalled()
})
