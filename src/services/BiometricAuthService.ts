import { Platform } from 'react-native'
import type { BiometricKind, BiometricResult } from '@/device'
import { biometrics } from '@/device'
import { AppSyncService } from './AppSyncService'

const labels: Record<BiometricKind, string> = {
  FACE: 'Face authentication',
  FINGERPRINT: 'Fingerprint',
}

export class BiometricAuthService {
  private static supports = false
  private static availableTypes: Record<BiometricKind, boolean> = { FACE: false, FINGERPRINT: false }

  /** Read once, at the start. */
  static async initialize() {
    const [isEnrolled, kinds] = await Promise.all([biometrics.isEnrolled(), biometrics.getKinds()])
    BiometricAuthService.supports = isEnrolled
    BiometricAuthService.availableTypes = {
      FACE: kinds.includes('FACE'),
      FINGERPRINT: kinds.includes('FINGERPRINT'),
    }
  }

  /** What the phone offers; absent without an enrolled face or finger. */
  static getBiometric(): { type: BiometricKind; label: string } | undefined {
    const { FACE, FINGERPRINT } = BiometricAuthService.availableTypes
    if (!BiometricAuthService.supports) return
    if (FACE && FINGERPRINT) return { type: 'FINGERPRINT', label: 'Fingerprint/Face authentication' }
    if (FACE) return { type: 'FACE', label: labels.FACE }
    if (FINGERPRINT) return { type: 'FINGERPRINT', label: labels.FINGERPRINT }
  }

  static async authenticate({ fallbackLabel = '' } = {}): Promise<BiometricResult> {
    const verb = BiometricAuthService.getBiometric()?.type === 'FACE' ? 'Face' : 'Touch'
    const ask = () =>
      biometrics.authenticate({ message: `${verb} to unlock the app`, cancelLabel: 'Cancel', fallbackLabel })
    // Android's prompt leaves the app in front, unlike its other dialogs: a move to the background is the client's own.
    return Platform.OS === 'android' ? ask() : AppSyncService.duringSystemAlert(ask)
  }
}
