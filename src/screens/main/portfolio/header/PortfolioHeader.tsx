/*
 * Renders a portfolio's title and, below it, a coloured badge with its label. The title and the
 * client come from the store, while the badge's background is worked out from the portfolio and
 * the theme. A null label leaves the title alone.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import {
  getClient,
  getPortfolioColor,
  getPortfolioLabel,
  getPortfolioTitle,
  getPortfolioTypeTile,
  isCash,
  isManaged,
} from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Heading } from '@/ui'

const { grid } = Metrics

/**
 * The text colours sit in a sheet of their own, so that the component can split `texts` from the
 * layout styles and pick one colour by the kind of portfolio.
 */
const styleSheetCreator = ({ colors }: Theme) => ({
  ...StyleSheet.create({
    title: { alignItems: 'flex-start', gap: 2 },
    badge: { paddingHorizontal: grid * 2, borderRadius: grid, overflow: 'hidden' },
  }),
  texts: StyleSheet.create({
    cash: { color: colors.headerCashText },
    managed: { color: colors.contentOnColorWhite },
    others: { color: colors.contentOnColor },
  }),
})

/** The portfolio's title, and who looks after it. */
export const PortfolioHeader = ({ portfolio }: { portfolio: Portfolio }) => {
  const { texts, ...styles } = useStyleSheet(styleSheetCreator)
  const { theme } = useTheme()
  const title = useAppSelector((state) => getPortfolioTitle(state, portfolio.id))
  const client = useAppSelector(getClient)
  const label = getPortfolioLabel(portfolio, client, true)
  // The type follows the label after a comma. Cash, and a portfolio on the default preset, show
  // the label alone.
  const hasType = !isCash(portfolio) && !portfolio.is_default_preset_used
  // Cash is asked about first, so it takes its own colour whatever `isManaged` says of it.
  const text = isCash(portfolio) ? texts.cash : isManaged(portfolio) ? texts.managed : texts.others
  return (
    <View style={styles.title}>
      <Heading size={17} numberOfLines={1} ellipsizeMode="tail">
        {title}
      </Heading>
      {label !== null && (
        <Typography
          size={12}
          weight="semibold"
          lineHeight="small"
          numberOfLines={1}
          style={[styles.badge, text, { backgroundColor: getPortfolioColor(portfolio, theme) }]}
        >
          {hasType ? `${label}, ${getPortfolioTypeTile(portfolio, client)}` : label}
        </Typography>
      )}
    </View>
  )
}
