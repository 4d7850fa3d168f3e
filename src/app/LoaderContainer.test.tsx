/*
 * Renders `LoaderContainer` while both the biometrics set-up and the hiding of the splash screen
 * fail, and checks that its children appear all the same.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { log, splash } from '@/device'
import { BiometricAuthService } from '@/services'
import { LoaderContainer } from './LoaderContainer'

test('a phone that fails to tell of its biometrics still starts the app', async () => {
  const hide = jest.spyOn(splash, 'hide').mockRejectedValue(new Error('already hidden'))
  jest.spyOn(BiometricAuthService, 'initialize').mockRejectedValue(new Error('no hardware'))
  render(
    <LoaderContainer>
      <Text>The app</Text>
    </LoaderContainer>,
  )
  // The first render comes before loading has ended, so nothing is drawn yet.
  expect(screen.queryByText('The app')).toBeNull()
  expect(await screen.findByText('The app')).toBeOnTheScreen()
  expect(hide).toHaveBeenCalledTimes(1)
  const reports = log.entries.filter(({ name }) => name === 'exception').map(({ data }) => data)
  // The order matters: `hide` is called only once loading has ended, so its error comes second.
  expect(reports).toEqual([{ message: 'Error: no hardware' }, { message: 'Error: already hidden' }])
})
