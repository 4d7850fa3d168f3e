import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import type { CheckState } from '@/hooks'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Spinner } from '../../ui/Spinner'
import { FullScreenModal } from '../modal/FullScreenModal'

interface DocumentIdentityCheckProps {
  status?: CheckState
  titles: Partial<Record<CheckState, string>>
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colors.background },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.margin },
    title: { marginTop: Metrics.grid * 6, color: colors.secondaryAction },
  })

/** Covers the whole app while a check of the platform runs, and when it has passed. Back does nothing meanwhile. */
export const DocumentIdentityCheck = ({ status = 'unknown', titles }: DocumentIdentityCheckProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { colors } = useTheme().theme
  const title = titles[status] ?? ''
  // A failure is announced too, since only the next page shows it.
  useAnnouncement(status === 'fail' ? 'We couldn’t verify this automatically' : title)
  if (status === 'unknown') return null
  return (
    <FullScreenModal style={styles.screen}>
      <View role="status" testID="covering-check" style={styles.content}>
        {status === 'checking' && <Spinner />}
        {status === 'success' && <Icon size={64} source="check" tintColor={colors.secondaryAction} />}
        <Typography align="center" style={styles.title}>
          {title}
        </Typography>
      </View>
    </FullScreenModal>
  )
}
