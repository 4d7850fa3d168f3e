import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { getPreset } from '@/store'
import type { IconName, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Content, Heading, Icon, Picture } from '@/ui'

interface MessageProps {
  icon?: IconName<48>
  title: string
  text: string
  /** Stands between the title and the text. */
  children?: ReactNode
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: margin, gap: grid * 5 },
    comparison: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    preset: { flex: 1 },
    caption: { color: colors.contentOnBackgroundMinor },
    arrow: { width: grid * 9, height: grid * 4 },
  })

const Message = ({ icon, title, text, children }: MessageProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Content scrollable style={styles.page}>
      {icon && <Icon size={48} source={icon} />}
      <Heading align="center">{title}</Heading>
      {children}
      <Typography align="center">{text}</Typography>
    </Content>
  )
}

const PresetTitle = ({ presetId, caption }: { presetId?: number | null; caption: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const preset = useAppSelector((state) => getPreset(state, presetId))
  if (!preset) return <View style={styles.preset} />
  return (
    <View accessible accessibilityLabel={`${caption}: ${preset.title}`} style={styles.preset}>
      <Typography size={24} align="center">
        {preset.title}
      </Typography>
      <Typography size={14} align="center" style={styles.caption}>
        {caption}
      </Typography>
    </View>
  )
}

export const Changed = ({ from, to }: { from?: number | null; to: number }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Message
      title="Your portfolio may no longer be suitable for you"
      text="You may re‑take the questionnaire if you think this is incorrect."
    >
      <View style={styles.comparison}>
        <PresetTitle presetId={from} caption="Current" />
        <Picture source="screens.flows.yearlyReview.arrow" contentFit="contain" style={styles.arrow} />
        <PresetTitle presetId={to} caption="New" />
      </View>
    </Message>
  )
}

export const NotChanged = () => (
  <Message
    icon="attentionGreen"
    title="Your optimal portfolio has not changed"
    text="Thank you for completing your Brimvale MOT. You can always have a new risk assessment via Profile."
  />
)

export const Incorrect = () => (
  <Message
    icon="warning"
    title="We were not able to match you to a portfolio"
    text="Based on you answers to the risk questionnaire, we were not able to match you to a portfolio. Please complete the questionnaire again or contact our Support team."
  />
)
