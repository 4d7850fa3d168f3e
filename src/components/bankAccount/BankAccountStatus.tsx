/*
 * Turns a status key into its fixed wording and a colour of the current theme.
 */
import type { ColorName } from '@/theme'
import { Typography, useTheme } from '@/theme'

/**
 * Checked with satisfies rather than annotated, so the keys stay literal and the status prop
 * accepts just these.
 */
const statuses = {
  awaiting: { text: 'Awaiting verification', color: 'statusWarning' },
  needsStatement: { text: 'Upload bank statement', color: 'contentOnBackgroundPrimary' },
} satisfies Record<string, { text: string; color: ColorName }>

/** A line under an account that isn't approved yet. */
export const BankAccountStatus = ({ status }: { status: keyof typeof statuses }) => {
  const { colors } = useTheme().theme
  const { text, color } = statuses[status]
  return (
    <Typography size={14} lineHeight="small" style={{ color: colors[color] }}>
      {text}
    </Typography>
  )
}
