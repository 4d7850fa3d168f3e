import { Animated, Easing } from 'react-native'
import { Typography } from '@/theme'
import { useTimedValue } from '../../ui/useTimedValue'
import { InputMetrics, useInputStyles } from './useInputStyles'

type InputLabelProps = {
  title?: string
  /** Large, in the place of the text. */
  isPlaceholder: boolean
  /** The field has an icon at its right, which the large label must not touch. */
  isBesideIcon?: boolean
  disabled?: boolean
  onColorBackground?: boolean
  /** The label's two places, from the top of the field. */
  places: { inside: number; outside: number }
}

const easing = Easing.bezier(0.4, 0, 0.2, 1)
const { insideLabelFontSize, outsideLabelFontSize } = InputMetrics

/** Rises and shrinks when the client begins to type. */
export const InputLabel = ({
  title,
  isPlaceholder,
  isBesideIcon = false,
  disabled = false,
  onColorBackground = false,
  places,
}: InputLabelProps) => {
  const { baseStyles } = useInputStyles(onColorBackground ? 'light' : undefined)
  const raised = useTimedValue(isPlaceholder ? 0 : 1, { duration: 250, easing })
  if (!title) return null
  const follow = (inside: number, outside: number) =>
    raised.interpolate({ inputRange: [0, 1], outputRange: [inside, outside] })
  const transform = [
    { translateY: follow(places.inside, places.outside) },
    { scale: follow(1, outsideLabelFontSize / insideLabelFontSize) },
  ]
  return (
    <Animated.View
      style={[
        baseStyles.label,
        isBesideIcon && baseStyles.labelBesideIcon,
        !isPlaceholder && baseStyles.labelRisen,
        baseStyles.untouchable,
        { transform },
      ]}
    >
      <Typography
        size={insideLabelFontSize}
        lineHeight="small"
        numberOfLines={1}
        style={[baseStyles.labelText, disabled && baseStyles.disabledText]}
      >
        {title}
      </Typography>
    </Animated.View>
  )
}
