/*
 * Draws the beginning of a list and, when rows are left over, a button that names the full count.
 * With the default limit of 5, seven rows give five and "Show all 7", while exactly five give no
 * button.
 */
import type { ReactNode } from 'react'
import { Fragment } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Button } from '../../ui/Button'

interface FirstRowsProps<Row> {
  rows: Row[]
  limit?: number
  renderRow: (row: Row) => ReactNode
  onShowAll: () => void
}

const styles = StyleSheet.create({ list: { gap: Metrics.grid * 3 } })

/** The beginning of a list, and the way to the rest if there is more. */
export const FirstRows = <Row extends { id: number }>({
  rows,
  limit = 5,
  renderRow,
  onShowAll,
}: FirstRowsProps<Row>) => {
  // The keyboard is put away first, so that it isn't still open over whatever `onShowAll` brings
  // up.
  const showAll = () => {
    Keyboard.dismiss()
    onShowAll()
  }
  return (
    <View style={styles.list}>
      {rows.slice(0, limit).map((row) => (
        <Fragment key={row.id}>{renderRow(row)}</Fragment>
      ))}
      {rows.length > limit && (
        <Button title={`Show all ${rows.length}`} type="outline" block onPress={showAll} />
      )}
    </View>
  )
}
