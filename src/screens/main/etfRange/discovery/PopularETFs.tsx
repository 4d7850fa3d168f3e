import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { SecurityCard } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card } from '@/ui'
import { useDraftIds } from '../useDraftIds'
import { Block } from './Block'
import { usePopularETFs } from './usePopularETFs'

interface PopularETFsProps {
  showDraftPortfolio?: boolean
  onSecurityPress: (securityId: number) => void
  onShowAllPress: () => void
  style?: StyleProp<ViewStyle>
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ showAll: { padding: Metrics.margin, color: colors.contentOnBackgroundPrimary } })

export const PopularETFs = ({
  showDraftPortfolio = false,
  onSecurityPress,
  onShowAllPress,
  style,
}: PopularETFsProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { etfsCount, popularETFs } = usePopularETFs()
  const draftIds = useDraftIds(showDraftPortfolio)
  return (
    <Block title="Popular ETFs" style={style}>
      {popularETFs.map((security) => (
        <SecurityCard
          key={security.id}
          security={security}
          itemCategory="all-etfs"
          added={draftIds.has(security.id)}
          onPress={onSecurityPress}
          testID={`popular-security-card-${security.id}`}
        />
      ))}
      <Card onPress={onShowAllPress}>
        <Typography align="center" style={styles.showAll}>
          {`Show all ${etfsCount} ETFs`}
        </Typography>
      </Card>
    </Block>
  )
}
