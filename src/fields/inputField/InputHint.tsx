/*
 * Shows one line under a field, the error or else the hint, and passes an error on to be
 * announced.
 */
import { useAnnouncement } from '@/device'
import { Typography } from '@/theme'
import { useInputStyles } from './useInputStyles'

type InputHintProps = {
  hintText?: string
  errorText?: string
  isError?: boolean
  disabled?: boolean
  onColorBackground?: boolean
}

export const InputHint = ({
  hintText,
  errorText,
  isError = false,
  disabled = false,
  onColorBackground = false,
}: InputHintProps) => {
  const { baseStyles } = useInputStyles()
  // An error without a text leaves the line out; the hint doesn't stand in for it.
  const text = isError ? errorText : hintText
  // Stands before the early return because hooks must run on every render. Hints aren't announced.
  useAnnouncement(isError ? errorText : undefined)
  if (!text) return null
  return (
    <Typography
      size={14}
      lineHeight="small"
      role="status"
      style={[
        baseStyles.hint,
        onColorBackground && baseStyles.hintOnColor,
        isError && (onColorBackground ? baseStyles.errorOnColor : baseStyles.errorText),
        disabled && baseStyles.disabledText,
      ]}
    >
      {text}
    </Typography>
  )
}
