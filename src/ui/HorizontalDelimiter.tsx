import { View } from 'react-native'
import { useTheme } from '@/theme'

/** The line between the rows of a list. */
export const HorizontalDelimiter = () => {
  const { border } = useTheme().theme.colors
  return <View style={{ borderTopWidth: 1, borderTopColor: border }} />
}
