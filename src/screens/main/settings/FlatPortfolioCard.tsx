/*
 * Draws a flat card in the portfolio's colour, with title and label on one side and the caller's
 * children on the other. The title is looked up in the store by id, while colour and label are
 * worked out from the portfolio passed in.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { ManageTypeCard } from '@/components'
import { useAppSelector } from '@/hooks'
import { getClient, getPortfolioColor, getPortfolioLabel, getPortfolioTitle } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'

const { grid } = Metrics

/**
 * The names take the width that the children leave, but at least 35% of the row, so a wide control
 * can't squeeze them away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: grid * 3, padding: grid * 5 },
  names: { flex: 1, minWidth: '35%', gap: grid },
})

/** Names a portfolio, beside one fact or control. */
export const FlatPortfolioCard = ({ portfolio, children }: { portfolio: Portfolio; children: ReactNode }) => {
  const { theme } = useTheme()
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))
  // Null means that there is no label, and its line is then left out.
  const label = getPortfolioLabel(portfolio, useAppSelector(getClient))
  return (
    <ManageTypeCard isFlat color={getPortfolioColor(portfolio, theme)} testID={`setting-${portfolio.id}`}>
      <View style={styles.row}>
        <View style={styles.names}>
          <Typography weight="semibold" lineHeight="small" numberOfLines={2}>
            {title}
          </Typography>
          {label !== null && (
            <Typography
              size={14}
              lineHeight="small"
              style={{ color: theme.colors.contentOnBackgroundAdditional }}
            >
              {label}
            </Typography>
          )}
        </View>
        {children}
      </View>
    </ManageTypeCard>
  )
}
