import { StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components'
import { EmptyText, Spinner } from '@/ui'

export type LoadStatus = 'loading' | 'failed' | 'answered'

interface ListStatusProps {
  status: LoadStatus
  /** What is said once the platform has answered that there is nothing. */
  emptyLines?: string[]
  onRetry: () => unknown
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
})

/** Stands where a list has no rows, or none yet. */
export const ListStatus = ({ status, emptyLines = [], onRetry }: ListStatusProps) => {
  if (status === 'failed') return <LoadFailure onRetry={onRetry} />
  return (
    <View style={styles.block}>{status === 'loading' ? <Spinner /> : <EmptyText lines={emptyLines} />}</View>
  )
}
