/*
 * Draws the small title of an input, or nothing at all without a title.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { Typography } from '@/theme'
import { useInputStyles } from './useInputStyles'

export const InputLabel = ({ title, style }: { title?: string; style?: StyleProp<TextStyle> }) => {
  const { baseStyles } = useInputStyles()
  // Stands after the hook, since hooks must run in the same order on each render.
  if (!title) return null
  return (
    <Typography size={12} lineHeight="small" style={[baseStyles.inputLabelBase, style]}>
      {title}
    </Typography>
  )
}
