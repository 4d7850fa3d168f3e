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
    content: { padding: grid * 6, gap: margin },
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
      {/* A finger may press anywhere. Screen readers get the heading as the button, so that they reach those below it. */}
      <Touchable
        accessible={false}
        accessibilityRole="none"
        tabIndex={-1}
        onPress={onPress}
        style={styles.content}
      >
        <Touchable disabled={!onPress} onPress={onPress}>
          <View style={styles.row}>
            <Typography size={18} weight="semibold" style={[styles.title, styles.text]}>
              {title}
            </Typography>
            <Icon size={24} source="info" tintColor={styles.text.color} />
          </View>
          {Boolean(subtitle) && <Typography style={styles.text}>{subtitle}</Typography>}
        </Touchable>
        {children}
      </Touchable>
    </Card>
  )
}
