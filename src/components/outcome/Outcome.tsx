import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import type { IconName } from '@/theme'
import { Metrics, Typography } from '@/theme'
import { Content } from '../../ui/Content'
import { Heading } from '../../ui/Heading'
import { Icon } from '../../ui/Icon'
import { Spinner } from '../../ui/Spinner'

interface OutcomeProps {
  /** An element is drawn as it is. */
  icon?: IconName<64> | ReactElement
  /** A spinner stands in the icon's place. */
  isWaiting?: boolean
  title: string
  text?: string
  /** Further lines or cards, as wide as the page. */
  children?: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 5 },
  message: { alignItems: 'center', gap: grid * 5 },
})

/** How something has ended, or that it hasn't yet, in the middle of a screen. Screen readers tell each change. */
export const Outcome = ({ icon, isWaiting = false, title, text, children }: OutcomeProps) => {
  useAnnouncement([title, text].filter(Boolean).join('. '))
  const mark = typeof icon === 'string' ? <Icon size={64} source={icon} /> : icon
  return (
    <Content scrollable style={styles.page}>
      <View role="status" style={styles.message}>
        {isWaiting ? <Spinner /> : mark}
        <Heading align="center">{title}</Heading>
        {Boolean(text) && <Typography align="center">{text}</Typography>}
      </View>
      {children}
    </Content>
  )
}
