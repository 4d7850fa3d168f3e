import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { IconName } from '@/theme'
import { Metrics, Typography } from '@/theme'
import { Content, Icon } from '@/ui'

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
    <Typography accessibilityRole="header" size={24} weight="semibold" lineHeight="small" align="center">
      {title}
    </Typography>
    {children && (
      <Typography size={14} align="center">
        {children}
      </Typography>
    )}
  </Content>
)
