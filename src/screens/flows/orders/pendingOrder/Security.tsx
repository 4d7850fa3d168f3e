import { StyleSheet, View } from 'react-native'
import type { Security as SecurityRecord } from '@/api'
import { links } from '@/device'
import { formatMoney, formatPercent } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Logo, Touchable } from '@/ui'
import type { OrderLine } from './orderLines'
import { formatShares } from './orderLines'

interface SecurityProps {
  securities: SecurityRecord[]
  orderSecurity: OrderLine
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: grid * 3 },
    lines: { flex: 1, alignItems: 'flex-start', gap: grid },
    // Large letters leave no room for the name beside the weights, which then stand below it.
    first: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: grid * 3,
      rowGap: grid,
    },
    title: { flexGrow: 1, flexShrink: 1 },
    weights: { marginLeft: 'auto', flexShrink: 1 },
    link: { color: colors.contentOnBackgroundPrimary },
    minor: { color: colors.contentOnBackgroundAdditional },
  })

/** What an order does to one ETF. */
export const Security = ({ securities, orderSecurity }: SecurityProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { id, quantity_change, amount, weight_before, weight_after } = orderSecurity
  const security = securities.find((each) => each.id === id)
  // The platform writes "#N/A" for a document that it has lost.
  const document = security?.documents?.find(({ is_kiid, uri }) => is_kiid && uri !== '#N/A')
  return (
    <View style={styles.row}>
      <Logo size={36} uri={security?.logo_uri} name={security?.title} />
      <View style={styles.lines}>
        <View style={styles.first}>
          <Typography lineHeight="small" numberOfLines={1} style={styles.title}>
            {security?.title}
          </Typography>
          <Typography weight="semibold" lineHeight="small" align="right" style={styles.weights}>
            {`${formatPercent(weight_before)} ➝ ${formatPercent(weight_after)}`}
          </Typography>
        </View>
        {document && (
          <Touchable accessibilityRole="link" hitSlop={14} onPress={() => links.openURL(document.uri)}>
            <Typography size={12} lineHeight="small" style={styles.link}>
              Key investor information
            </Typography>
          </Touchable>
        )}
        <Typography size={12} lineHeight="small" style={styles.minor}>
          {`Estimated shares ${formatShares(quantity_change)}`}
        </Typography>
        <Typography size={14} lineHeight="small">
          {formatMoney(amount, { isFloat: true, requiredPence: true })}
        </Typography>
      </View>
    </View>
  )
}
