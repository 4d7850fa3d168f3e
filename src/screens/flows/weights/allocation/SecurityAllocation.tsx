import { StyleSheet, Text, View } from 'react-native'
import type { Security } from '@/api'
import { Hint } from '@/components'
import { PercentField } from '@/fields'
import { formatPercent, toNumber } from '@/services'
import type { DraftSecurity } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Logo, Ticker } from '@/ui'
import { RemoveButton } from './RemoveButton'
import { futureInvestments } from './useAllocationWeights'

interface SecurityAllocationProps {
  security: Security
  draftSecurity: DraftSecurity
  /** Marks an ETF that was added while editing. */
  accent: boolean
  canDelete: boolean
  /** Shows the weight that the ETF has, and the saved target. */
  showWeights: boolean
  /** No ETF can be removed: the place for that is left out. */
  onlyEditablePortfolio: boolean
  onChange: (weight: number) => void
  onRemove: () => void
  /** Given to the row whose weight the tip points at. */
  onCloseTip?: () => void
}

const { grid, margin, isSmallDevice } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid * 2,
      minHeight: grid * 16,
      marginHorizontal: -margin,
      paddingHorizontal: margin,
      paddingVertical: grid * 2,
    },
    accent: { backgroundColor: colors.primarySurface10 },
    name: { flex: 1, gap: grid },
    target: { color: colors.contentOnBackgroundMinor },
  })

/** One ETF and the weight that it is to have. */
export const SecurityAllocation = ({
  security,
  draftSecurity,
  accent,
  canDelete,
  showWeights,
  onlyEditablePortfolio,
  onChange,
  onRemove,
  onCloseTip,
}: SecurityAllocationProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { id, title, ticker, logo_uri } = security
  const { current_weight, target_weight, draft_weight } = draftSecurity
  return (
    <View style={[styles.row, accent && styles.accent]}>
      {!onlyEditablePortfolio && <RemoveButton title={title} canRemove={canDelete} onPress={onRemove} />}
      <Logo uri={logo_uri} name={title} size={isSmallDevice ? 24 : 36} />
      <View style={styles.name}>
        <Typography size={14} lineHeight="small" numberOfLines={2}>
          {title}
        </Typography>
        <Ticker title={ticker} />
      </View>
      {showWeights && (
        <Typography size={12} lineHeight="small" align="right">
          {formatPercent(current_weight)}
          <Text style={styles.target}>{`\n/ ${formatPercent(target_weight)}`}</Text>
        </Typography>
      )}
      <Hint id={onCloseTip && 'allocationWeight'} text={futureInvestments} onPress={onCloseTip}>
        <PercentField
          value={toNumber(draft_weight)}
          onChange={onChange}
          accessibilityLabel={`Weight of ${title}`}
          testID={`weight-${id}`}
        />
      </Hint>
    </View>
  )
}
