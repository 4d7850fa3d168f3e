/*
 * Checks that a component wrapped by `crash` still renders, and that an exception lands in the log
 * as its text.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { crash, log } from '.'

test('a test sees what the app reports, and sends nothing', () => {
  const Root = crash.wrap(() => <Text>Brimvale</Text>)
  render(<Root />)
  crash.captureException(new Error('no picture'))

  expect(screen.getByText('Brimvale')).toBeTruthy()
  expect(log.entries).toMatchObject([
    { kind: 'crash', name: 'exception', data: { message: 'Error: no picture' } },
  ])
})
