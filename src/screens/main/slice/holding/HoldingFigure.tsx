import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Help } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Placeholder, PlaceholderText } from '@/ui'

interface HoldingFigureProps {
  figure: string
  color?: string
  label: string
  /** Explains the label. */
  help?: string | (() => ReactNode)
  isRight?: boolean
  fetching: boolean
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    // A number has no blank to break at, unlike the return on the right.
    box: { maxWidth: '100%', gap: Metrics.grid },
    right: { flexShrink: 1, alignItems: 'flex-end', marginLeft: 'auto' },
    loading: { width: 80 },
    label: { flexDirection: 'row', alignItems: 'center' },
    labelText: { flexShrink: 1, color: colors.contentOnBackgroundMinor },
  })

export const HoldingFigure = ({
  figure,
  color,
  label,
  help,
  isRight = false,
  fetching,
}: HoldingFigureProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackground, contentOnBackgroundMinor } = useTheme().theme.colors
  const align = isRight ? 'right' : 'left'
  return (
    <View style={[styles.box, isRight && styles.right]}>
      <Placeholder
        fetching={fetching}
        fetchingContent={() => <PlaceholderText size={18} lineHeight="small" style={styles.loading} />}
      >
        <Typography
          size={18}
          weight="semibold"
          lineHeight="small"
          align={align}
          style={{ color: color ?? contentOnBackground }}
        >
          {figure}
        </Typography>
      </Placeholder>
      <View style={styles.label}>
        <Typography size={14} lineHeight="small" align={align} style={styles.labelText}>
          {label}
        </Typography>
        {help && <Help content={help} iconColor={contentOnBackgroundMinor} />}
      </View>
    </View>
  )
}
