/*
 * Puts the settlement risk text under a "Please note" caption, in one box.
 */
import { SettlementRiskText } from '@/components'
import { Typography } from '@/theme'
import { Box } from './Box'

export const SettlementNote = () => (
  <Box>
    <Typography size={14} weight="semibold">
      Please note
    </Typography>
    <SettlementRiskText size={14} />
  </Box>
)
