import type { ViewStyle } from 'react-native'
import { Metrics } from '@/theme'

const { grid } = Metrics

/** The frame of an allowance beside the title of its section. */
export const pill: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: grid,
  paddingVertical: grid,
  paddingHorizontal: grid * 2,
  borderWidth: 1,
  borderRadius: grid * 4,
}
