import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { ColorName, IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { Content, Heading, Icon } from '@/ui'

interface MessageProps {
  icon: IconName<80>
  /** For an icon that has no colours of its own. */
  tint?: ColorName
  title: string
  text?: string
  children?: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 4 },
  icon: { alignSelf: 'center', marginBottom: grid * 2 },
})

/** The body of a screen that only has something to say. */
export const Message = ({ icon, tint, title, text, children }: MessageProps) => {
  const { colors } = useTheme().theme
  return (
    <Content scrollable style={styles.page}>
      <Icon size={80} source={icon} tintColor={tint && colors[tint]} style={styles.icon} />
      <Heading align="center">{title}</Heading>
      {text && <Typography align="center">{text}</Typography>}
      {children}
    </Content>
  )
}
