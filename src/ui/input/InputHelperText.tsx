/*
 * Shows a helper or error line below an input in two movements: the outer view makes room, and the
 * inner one fades and slides the text in. The inner component is mounted only while there is a
 * title, so its entry starts anew when a title appears, but not when one title replaces another.
 */
import { Animated } from 'react-native'
import { useAnnouncement } from '@/device'
import { Typography } from '@/theme'
import { useTimedValue } from '../useTimedValue'
import { useInputStyles } from './useInputStyles'

type InputHelperTextProps = { title?: string; error?: boolean; align?: 'left' | 'center' | 'right' }

const duration = 200 // ms

const HelperText = ({ title, error, align }: InputHelperTextProps) => {
  const { baseStyles } = useInputStyles()
  // Only an error is handed over to be announced; a plain hint passes undefined.
  useAnnouncement(error ? title : undefined)
  const shown = useTimedValue(1, { from: 0, duration })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-10, 0] })
  return (
    <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>
      <Typography
        size={12}
        lineHeight="small"
        align={align}
        role={error ? 'status' : undefined}
        style={[baseStyles.inputHelperTextBase, error && baseStyles.inputHelperTextError]}
      >
        {title}
      </Typography>
    </Animated.View>
  )
}

/** The line under an input makes its room and slides in. */
export const InputHelperText = ({ title, error = false, align = 'left' }: InputHelperTextProps) => {
  // Height is a layout property, which the native driver of Animated can't move, unlike the
  // opacity and shift above.
  const minHeight = useTimedValue(title ? 18 : 0, { duration, isLayout: true })
  return (
    <Animated.View style={{ minHeight }}>
      {title ? <HelperText title={title} error={error} align={align} /> : null}
    </Animated.View>
  )
}
