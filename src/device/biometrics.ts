import * as LocalAuthentication from 'expo-local-authentication'

export type BiometricKind = 'FACE' | 'FINGERPRINT'

interface BiometricPrompt {
  message: string
  cancelLabel: string
  fallbackLabel: string
}

export type BiometricResult = { success: true } | { success: false; error: string }

const kinds: Partial<Record<LocalAuthentication.AuthenticationType, BiometricKind>> = {
  [LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION]: 'FACE',
  [LocalAuthentication.AuthenticationType.FINGERPRINT]: 'FINGERPRINT',
}

export const biometrics = {
  /** Whether the phone has the hardware and its owner has enrolled. */
  isEnrolled: async () =>
    (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync()),
  getKinds: async (): Promise<BiometricKind[]> => {
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync()
    return types.flatMap((type) => kinds[type] ?? [])
  },
  /** Only face or finger counts: the phone's own passcode doesn't open the app. */
  authenticate: ({ message, ...labels }: BiometricPrompt): Promise<BiometricResult> =>
    LocalAuthentication.authenticateAsync({
      promptMessage: message,
      disableDeviceFallback: true,
      ...labels,
    }),
}
