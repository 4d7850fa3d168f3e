import { Typography, useTheme } from '@/theme'

export const BankNotVerified = () => {
  const { statusError } = useTheme().theme.colors
  return (
    <Typography
      role="alert"
      size={14}
      align="center"
      accessibilityLiveRegion="polite"
      style={{ color: statusError }}
    >
      Please try again once your bank account has been verified.
    </Typography>
  )
}
