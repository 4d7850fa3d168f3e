/*
 * Tells the client, as an alert in the error colour, to wait for the bank account's verification.
 */
import { useTheme } from '@/theme'
import { SpokenTypography } from '@/ui'

export const BankNotVerified = () => {
  const { statusError } = useTheme().theme.colors
  return (
    <SpokenTypography role="alert" size={14} align="center" style={{ color: statusError }}>
      Please try again once your bank account has been verified.
    </SpokenTypography>
  )
}
