/*
 * Shows an ETF's title, ticker and logo, with a short summary if the feature toggle is on and
 * there is one. The ETF comes from useSecurityHeader, which falls back to the separately stored
 * details.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Heading } from '../../../ui/Heading'
import { Logo } from '../../../ui/Logo'
import { Ticker } from '../../../ui/Ticker'
import { useSecurityHeader } from './useSecurityHeader'

const { grid, margin, headerHeight } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: margin, marginHorizontal: margin },
    text: { flex: 1, gap: grid * 2 },
    summary: { color: colors.contentOnBackgroundAdditional },
  })

/** What an ETF's page begins with, below the header that lies over it. */
export const SecurityHeader = ({ securityId }: { securityId: number }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { top } = useSafeAreaInsets()
  const { security, isSecurityShortDescriptionEnabled } = useSecurityHeader(securityId)
  // The empty object lets the header render before the ETF is known, with each field undefined.
  const { title, short_description, ticker, logo_uri } = security ?? {}
  // The top margin clears the page's header and the device's inset. Boolean() keeps an empty
  // summary from landing in the View as a bare string, which React Native allows only inside a
  // Text.
  return (
    <View style={[styles.row, { marginTop: headerHeight + top }]}>
      <View style={styles.text}>
        <Heading>{title}</Heading>
        {isSecurityShortDescriptionEnabled && Boolean(short_description) && (
          <Typography style={styles.summary}>{short_description}</Typography>
        )}
        <Ticker title={ticker} />
      </View>
      <Logo uri={logo_uri} name={title} size={36} />
    </View>
  )
}
