/*
 * Draws one report as a row with a mark, a title and a date, and opens its file in the browser on
 * a press. Two fields steer it separately: `is_generated` picks the format or a clock and the
 * wording of the title, while `url` alone decides whether the row can be pressed.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Report as ReportRecord } from '@/api'
import { defaultErrorMessage } from '@/api'
import { browser } from '@/device'
import { formatDate, getEndpoints, NotificationService } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Icon, Ticker } from '@/ui'
import { PressableRow } from '../../PressableRow'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
    mark: { minWidth: grid * 10, flexDirection: 'row', justifyContent: 'center' },
    name: { flex: 1 },
    date: { maxWidth: '40%', color: colors.contentOnBackgroundMinor },
  })

/**
 * A `url` that begins with 'https' is used as it is; any other is taken as a path below the host,
 * so 'files/7.pdf' becomes the host, a slash and 'files/7.pdf'. The endpoints are read at each
 * press, not once at load. The browser answers whether it was shown, and a falsy answer brings up
 * the default error message.
 */
const open = async (url: string) => {
  const address = url.startsWith('https') ? url : `${getEndpoints().brimvale.host}/${url}`
  const isShown = await browser.open(address, { readerMode: true, isPrivate: true })
  if (!isShown) NotificationService.showError(defaultErrorMessage)
}

/** One report. A press opens its file, once there is one. */
export const Report = ({ report, style }: { report: ReportRecord; style?: StyleProp<ViewStyle> }) => {
  // The clock takes its tint from `styles.date.color`, so the colour of the date can't be removed
  // from the styles without changing the icon.
  const styles = useStyleSheet(styleSheetCreator)
  const { title, url, is_generated, format, modified } = report
  return (
    <PressableRow disabled={!url} onPress={() => url && open(url)} style={[styles.row, style]}>
      <View style={styles.mark}>
        {is_generated ? (
          <Ticker title={format} />
        ) : (
          <Icon size={32} source="clock" tintColor={styles.date.color} />
        )}
      </View>
      <Typography size={14} weight="semibold" lineHeight="small" numberOfLines={3} style={styles.name}>
        {is_generated ? title : `Generating ${title}`}
      </Typography>
      <Typography size={14} lineHeight="small" align="right" style={styles.date}>
        {formatDate(modified, 'dd MMMM yyyy')}
      </Typography>
    </PressableRow>
  )
}
