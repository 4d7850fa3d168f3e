import { StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Spinner } from '@/ui'

export type LoadStatus = 'loading' | 'failed' | 'answered'

interface ListStatusProps {
  status: LoadStatus
  /** What is said once the platform has answered that there is nothing. */
  emptyLines?: string[]
  onRetry: () => unknown
}

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', padding: margin },
    text: { color: colors.contentOnBackgroundMinor },
  })

/** Stands where a list has no rows, or none yet. */
export const ListStatus = ({ status, emptyLines = [], onRetry }: ListStatusProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  if (status === 'failed') return <LoadFailure onRetry={onRetry} />
  const lines = status === 'answered' ? emptyLines : []
  return (
    <View style={styles.block}>
      {status === 'loading' && <Spinner />}
      {lines.map((line) => (
        <Typography key={line} align="center" style={styles.text}>
          {line}
        </Typography>
      ))}
    </View>
  )
}
