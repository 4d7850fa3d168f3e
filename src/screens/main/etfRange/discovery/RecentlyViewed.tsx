/*
 * Shows the ETFs that the client has looked at as a row of small cards that scrolls sideways. The
 * ids come from the store and are matched with its securities through pickVisible, so hidden ETFs
 * drop out. A press is recorded twice, then handed to the owner with the ETF's id.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import { useAppSelector } from '@/hooks'
import { AnalyticService, trackSecurity } from '@/services'
import { getRecentlyViewed, getSecuritiesById } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card, Logo } from '@/ui'
import { pickVisible } from '../pickVisible'

interface RecentlyViewedProps {
  onPress: (securityId: number) => void
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

/**
 * The margins sit on the caption and inside the scrolled content rather than on the outer view, so
 * that the cards can scroll right to the screen's edges.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    caption: { marginHorizontal: margin, color: colors.contentOnBackgroundMinor },
    // With room for the shadows, which a list cuts off at its edges.
    cards: { gap: grid * 3, paddingHorizontal: margin, paddingTop: grid * 3, paddingBottom: grid * 7 },
    card: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, padding: grid * 3 },
  })

/**
 * One event names the security as a list item, the other only tells that this row was used. Both
 * go out before onPress, which may lead away from the screen.
 */
const RecentCard = ({ security, onPress }: { security: Security } & Pick<RecentlyViewedProps, 'onPress'>) => {
  const styles = useStyleSheet(styleSheetCreator)
  const press = () => {
    trackSecurity('select_item', security, 'all-etfs')
    AnalyticService.trackEvent('etfrange_recently_clicked')
    onPress(security.id)
  }
  return (
    <Card borderWidth={0} onPress={press} contentStyle={styles.card}>
      <Logo uri={security.logo_uri} size={24} />
      <Typography size={14}>{security.ticker}</Typography>
    </Card>
  )
}

export const RecentlyViewed = ({ onPress, style }: RecentlyViewedProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const securities = pickVisible(useAppSelector(getSecuritiesById), useAppSelector(getRecentlyViewed))
  // The hooks stand above this return, since React needs them in the same order on each render.
  // With ids of hidden ETFs only, the caption goes as well.
  if (securities.length === 0) return null
  return (
    <View style={style} testID="recently-viewed">
      <Typography accessibilityRole="header" size={14} style={styles.caption}>
        Recently viewed ETFs
      </Typography>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {securities.map((security) => (
          <RecentCard key={security.id} security={security} onPress={onPress} />
        ))}
      </ScrollView>
    </View>
  )
}
