import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import { AnalyticService, trackSecurity } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card } from '../../../ui/Card'
import { Logo } from '../../../ui/Logo'
import { Ticker } from '../../../ui/Ticker'

export interface SecurityCardProps {
  security: Security
  /** The list that the card stands in, for analytics. */
  itemCategory?: string
  /** Recorded after the selection itself. */
  event?: string
  /** The portfolio that is being edited holds this ETF. */
  added?: boolean
  onPress: (securityId: number) => void
  style?: StyleProp<ViewStyle>
  testID?: string
  /** Under the description. */
  children?: ReactNode
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: grid * 3, padding: margin },
    texts: { flex: 1, gap: grid * 2 },
    titleLine: { flexDirection: 'row', alignItems: 'flex-start', gap: grid * 2 },
    title: { flex: 1 },
    added: {
      paddingHorizontal: grid,
      paddingVertical: 2,
      borderRadius: grid,
      overflow: 'hidden',
      color: colors.contentOnColorWhite,
      backgroundColor: colors.secondary,
    },
    ticker: { position: 'absolute', top: 2, left: 0 },
    roomForTicker: { color: colors.cardBackground },
  })

/** An ETF by its logo, its name and what it is about. */
export const SecurityCard = ({
  security,
  itemCategory,
  event,
  added = false,
  onPress,
  style,
  testID,
  children,
}: SecurityCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { secondarySurface45 } = useTheme().theme.colors
  const { id, title, ticker, short_description, logo_uri } = security
  const press = () => {
    if (!id) return
    trackSecurity('select_item', security, itemCategory)
    if (event) AnalyticService.trackEvent(event)
    onPress(id)
  }
  return (
    <Card
      hasShadow={!added}
      borderColor={added ? secondarySurface45 : undefined}
      onPress={press}
      style={style}
      contentStyle={styles.row}
      testID={testID}
    >
      <Logo uri={logo_uri} name={title} size={36} />
      <View style={styles.texts}>
        <View style={styles.titleLine}>
          <Typography weight="semibold" lineHeight="small" style={styles.title}>
            {title}
          </Typography>
          {added && (
            <Typography size={14} lineHeight="small" style={styles.added}>
              Added
            </Typography>
          )}
        </View>
        <View>
          {/* The framed ticker lies over an invisible copy of it, after which the text flows on. Phones can't hide a
              part of a text from a screen reader: hence the label. */}
          <Typography size={14} numberOfLines={2} accessibilityLabel={short_description ?? undefined}>
            {Boolean(ticker) && (
              <Typography size={14} aria-hidden style={styles.roomForTicker}>
                {`${ticker}    `}
              </Typography>
            )}
            {short_description}
          </Typography>
          <Ticker title={ticker} style={styles.ticker} />
        </View>
        {children}
      </View>
    </Card>
  )
}
