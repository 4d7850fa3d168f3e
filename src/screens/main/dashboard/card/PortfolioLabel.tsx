/*
 * Turns a portfolio and the client into one small line of pictures and text. The label from the
 * store decides whether there is a line at all, and the kind of portfolio then decides the
 * pictures.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { Avatar } from '@/components'
import { useAppSelector } from '@/hooks'
import { getClient, getPortfolioLabel, hasPreset, isDIY, isSelfSelected } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.grid },
    text: { flexShrink: 1, color: colors.contentOnBackgroundMinor },
  })

/** Who looks after the portfolio, in pictures and words. */
export const PortfolioLabel = ({ portfolio }: { portfolio: Portfolio }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { primary } = useTheme().theme.colors
  const label = getPortfolioLabel(portfolio, useAppSelector(getClient))
  // Only null hides the row. The return stands below the hooks, which React needs to run in the
  // same order on each render.
  if (label === null) return null
  // The avatar and the logo are tested separately and don't exclude each other here.
  return (
    <View style={styles.row}>
      {(isDIY(portfolio) || isSelfSelected(portfolio)) && <Avatar size="icon" />}
      {hasPreset(portfolio) && <Icon size={16} source="logo" tintColor={primary} />}
      <Typography size={14} lineHeight="small" style={styles.text}>
        {label}
      </Typography>
    </View>
  )
}
