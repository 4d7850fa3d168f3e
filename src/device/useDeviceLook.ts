import { useColorScheme } from 'react-native'

/** The look that the phone is set to. */
export const useDeviceLook = (): 'light' | 'dark' => (useColorScheme() === 'dark' ? 'dark' : 'light')
