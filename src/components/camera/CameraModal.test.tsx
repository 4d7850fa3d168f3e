import { render, screen } from '@testing-library/react-native'
import type { PermissionResponse } from 'expo-camera'
import { Camera } from 'expo-camera'
import { StyleSheet, Text } from 'react-native'
import { DarkTheme, ThemeContext, useTheme } from '@/theme'
import { CameraModal } from './CameraModal'

const Frame = () => <Text>{useTheme().theme.isDark ? 'white veil' : 'black veil'}</Text>

test('in the dark look, too, the controls are white on a black veil', async () => {
  jest
    .spyOn(Camera, 'requestCameraPermissionsAsync')
    .mockResolvedValue({ granted: true } as PermissionResponse)
  render(
    <ThemeContext value={{ theme: DarkTheme, setTheme: () => {} }}>
      <CameraModal isVisible onClose={() => {}} onTakePhoto={() => {}}>
        <Frame />
      </CameraModal>
    </ThemeContext>,
  )
  const { borderColor } = StyleSheet.flatten((await screen.findByLabelText('Take photo')).props.style)
  expect(borderColor).toBe('#FFFFFF')
  expect(screen.getByText('black veil')).toBeTruthy()
})
