import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { HelpProps } from './Help'
import { Help } from './Help'

type InfoFieldProps = ViewProps & { label?: string; children?: ReactNode; help?: HelpProps }

const styleSheetCreator = ({ colors }: Theme) => ({
  ...StyleSheet.create({
    // As wide as the label: the icon hangs at its end and takes no room.
    line: { alignSelf: 'flex-start' },
    label: { color: colors.contentOnBackgroundMinor },
    // Not by `left: '100%'`: a phone takes that of the whole page's width.
    help: { position: 'absolute', right: -Metrics.grid * 5, top: -2 },
    value: { marginTop: Metrics.grid * 2 },
  }),
  iconColor: colors.contentOnBackgroundMinor,
})

/** A value under its label. */
export const InfoField = ({ label, children, help, ...rest }: InfoFieldProps) => {
  const { iconColor, ...styles } = useStyleSheet(styleSheetCreator)
  const isText = typeof children === 'string' || typeof children === 'number'
  return (
    <View {...rest}>
      <View style={styles.line}>
        <Typography size={14} lineHeight="small" style={styles.label}>
          {label}
        </Typography>
        {help && <Help iconColor={iconColor} style={styles.help} {...help} />}
      </View>
      {isText && children !== '' && (
        <Typography lineHeight="small" style={styles.value}>
          {children}
        </Typography>
      )}
      {!isText && Boolean(children) && <View style={styles.value}>{children}</View>}
    </View>
  )
}
