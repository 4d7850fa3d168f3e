import { requireOptionalNativeModule } from 'expo'
import type { ExpoConfig } from 'expo/config'

const manifest = requireOptionalNativeModule<{ manifest?: ExpoConfig | string }>(
  'ExponentConstants',
)?.manifest

/**
 * The config that lies in the build. Once an update runs, `Constants` knows only the one that came with it, or none,
 * while a build keeps its own address and keys.
 */
export const ownConfig: ExpoConfig | undefined =
  // Android gives it as a text.
  typeof manifest === 'string' ? JSON.parse(manifest) : manifest
