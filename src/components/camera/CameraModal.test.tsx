/*
 * Checks the camera modal from outside: its colours in the dark look, what follows a refused
 * permission, and when the zoom is applied. The answer to the permission request is mocked, and
 * since it arrives asynchronously each test waits for its effect before it looks further.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native'
import type { PermissionResponse } from 'expo-camera'
import { Camera, CameraView } from 'expo-camera'
import { StyleSheet, Text } from 'react-native'
import { Alert, links } from '@/device'
import { DarkTheme, ThemeContext, useTheme } from '@/theme'
import { CameraModal } from './CameraModal'

/**
 * Tells which theme reaches the modal's children.
 */
const Frame = () => <Text>{useTheme().theme.isDark ? 'white veil' : 'black veil'}</Text>

/**
 * A refusal that may be asked again, unless the test says otherwise. The cast allows for the
 * fields left out.
 */
const answer = (permission: Partial<PermissionResponse>) =>
  jest
    .spyOn(Camera, 'requestCameraPermissionsAsync')
    .mockResolvedValue({ granted: false, canAskAgain: true, ...permission } as PermissionResponse)

test('in the dark look, too, the controls are white on a black veil', async () => {
  answer({ granted: true })
  render(
    <ThemeContext value={{ theme: DarkTheme, setTheme: () => {} }}>
      <CameraModal isVisible onClose={() => {}} onTakePhoto={() => {}}>
        <Frame />
      </CameraModal>
    </ThemeContext>,
  )
  // The border depends on the stylesheet being created for the light look, the text on the theme
  // passed down to the children. Each could break without the other.
  const { borderColor } = StyleSheet.flatten((await screen.findByLabelText('Take photo')).props.style)
  expect(borderColor).toBe('#FFFFFF')
  expect(screen.getByText('black veil')).toBeTruthy()
})

test.each([
  ['whoever may be asked again', true],
  ['whoever has refused the camera for good', false],
])('%s is led to the settings: %s', async (_, canAskAgain) => {
  answer({ canAskAgain })
  const ask = jest.spyOn(Alert, 'alert').mockImplementation()
  const openSettings = jest.spyOn(links, 'openSettings')
  const onClose = jest.fn()
  render(<CameraModal isVisible onClose={onClose} onTakePhoto={() => {}} />)
  // The alert is raised before `onClose` is called, so after this wait its buttons can be read.
  await waitFor(() => expect(onClose).toHaveBeenCalled())
  // The third argument of the alert holds the buttons. It is undefined when the phone may ask
  // again, so nothing is pressed and the settings stay closed.
  const buttons = ask.mock.lastCall?.[2]
  buttons?.find(({ text }) => text === 'Settings')?.onPress?.()
  expect(openSettings).toHaveBeenCalledTimes(canAskAgain ? 0 : 1)
})

test('a document is drawn nearer once an iPhone’s camera runs: its format is chosen last', async () => {
  answer({ granted: true })
  render(<CameraModal isVisible isCloseUp onClose={() => {}} onTakePhoto={() => {}} />)
  await screen.findByLabelText('Take photo')
  const getView = () => screen.UNSAFE_getByType(CameraView).props
  expect(getView().zoom).toBeUndefined()
  // Reporting readiness by hand changes state, hence `act`.
  act(() => getView().onCameraReady())
  expect(getView().zoom).toBe(0.15)
})
