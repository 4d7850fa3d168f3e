import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Heading, Logo } from '@/ui'
import type { OrderSecurity } from './trading'

interface PreviewProps {
  title: string
  /** How an order for the whole portfolio is spread. */
  description: string
  /** The one ETF that the order is for. */
  security?: OrderSecurity
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    preview: { alignItems: 'center', gap: grid * 3 },
    minor: { color: colors.contentOnBackgroundMinor },
  })

/** What the amount below is for. */
export const Preview = ({ title, description, security }: PreviewProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.preview}>
      <Heading align="center">{title}</Heading>
      {security && <Logo size={36} uri={security.logo_uri} name={security.title} />}
      <Typography size={14} align="center" style={styles.minor}>
        {security ? security.title : description}
      </Typography>
    </View>
  )
}
