import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics, Typography } from '@/theme'
import { Content, Heading, Icon } from '@/ui'

interface CancellationMessageProps {
  icon?: IconName<64>
  title: string
  children?: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: margin, gap: grid * 5 },
})

/** What each step of a cancellation has to say, in the middle of its screen. */
export const CancellationMessage = ({ icon, title, children }: CancellationMessageProps) => (
  <Content scrollable style={styles.page}>
    {icon && <Icon size={64} source={icon} />}
    <Heading align="center">{title}</Heading>
    {children && (
      <Typography size={14} align="center">
        {children}
      </Typography>
    )}
  </Content>
)
