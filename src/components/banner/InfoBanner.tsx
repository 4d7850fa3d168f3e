import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card } from '../../ui/Card'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'

interface InfoBannerProps {
  title: string
  subtitle?: string
  backgroundColor: string
  hasShadow?: boolean
  onPress?: () => void
  children?: ReactNode
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { padding: grid * 6 },
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    title: { flex: 1 },
    text: { color: colors.contentOnColorWhite },
  })

/** A coloured panel that tells how something is getting on, and more about it at a press. */
export const InfoBanner = ({
  title,
  subtitle,
  backgroundColor,
  hasShadow = true,
  onPress,
  children,
}: InfoBannerProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Card borderWidth={0} backgroundColor={backgroundColor} hasShadow={hasShadow}>
      <Touchable hitSlop={margin} disabled={!onPress} onPress={onPress} style={styles.content}>
        <View style={styles.row}>
          <Typography size={18} weight="semibold" style={[styles.title, styles.text]}>
            {title}
          </Typography>
          <Icon size={24} source="info" tintColor={styles.text.color} />
        </View>
        {Boolean(subtitle) && <Typography style={styles.text}>{subtitle}</Typography>}
        {children}
      </Touchable>
    </Card>
  )
}
