/*
 * A pressable card for one managed portfolio, with its title above a row of logo and label. The
 * parent passes the portfolio and decides what a press does, while the title is looked up in the
 * store. The theme's primary colour is used for both the card and the logo, so the two change
 * together.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { ManageTypeCard } from '@/components'
import { useAppSelector } from '@/hooks'
import { getPortfolioLabel, getPortfolioTitle } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Icon } from '@/ui'

const { grid } = Metrics

const styles = StyleSheet.create({
  content: { padding: grid * 5, gap: grid * 2 },
  manager: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
})

export const PortfolioCard = ({ portfolio, onPress }: { portfolio: Portfolio; onPress: () => void }) => {
  const { primary, contentOnBackgroundMinor } = useTheme().theme.colors
  // The title is derived from the whole state and not from the portfolio alone, hence the lookup
  // by id.
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))
  return (
    <ManageTypeCard color={primary} onPress={onPress} testID={`managed-${portfolio.id}`}>
      <View style={styles.content}>
        <Typography size={18} weight="semibold" lineHeight="small">
          {title}
        </Typography>
        <View style={styles.manager}>
          <Icon size={16} source="logo" tintColor={primary} />
          <Typography size={14} lineHeight="small" style={{ color: contentOnBackgroundMinor }}>
            {getPortfolioLabel(portfolio)}
          </Typography>
        </View>
      </View>
    </ManageTypeCard>
  )
}
