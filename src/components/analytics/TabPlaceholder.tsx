/*
 * Swaps the content of a tab for grey shapes while it is being fetched. A tab lists its shapes by
 * name, and they are drawn in that order under a circle with the chart's own diameter. Shapes and
 * content share the `tab` style, so the gaps are the same before and after loading.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Placeholder } from '../../ui/placeholder/Placeholder'
import { PlaceholderBlock } from '../../ui/placeholder/PlaceholderBlock'
import { PlaceholderEllipse } from '../../ui/placeholder/PlaceholderEllipse'
import { diameter } from '../compositionChart/CompositionChart'

const { grid } = Metrics

/**
 * Apart from `tab` and `chart`, each key is a shape that a tab may list: the type of `shapes` is
 * derived from this object, so renaming a key here breaks the tabs that use it.
 */
const styles = StyleSheet.create({
  tab: { gap: grid * 6 },
  chart: { alignSelf: 'center' },
  balance: { width: '40%', height: grid * 12, alignSelf: 'center' },
  headline: { width: '50%', height: grid * 7 },
  labels: { width: '25%', height: grid * 4, alignSelf: 'flex-end' },
  search: { height: grid * 10 },
  chips: { width: '55%', height: grid * 8 },
  row: { height: grid * 10 },
  rows: { height: grid * 60 },
})

interface TabPlaceholderProps {
  isFetching: boolean
  /** What stands under the ring, from the top. */
  shapes: readonly Exclude<keyof typeof styles, 'tab' | 'chart'>[]
  /**
   * The caller creates these elements even while fetching, so the expressions in it must cope with
   * figures that have not arrived.
   */
  children: ReactNode
}

/** The blocks of a tab, or grey shapes in their places. */
export const TabPlaceholder = ({ isFetching, shapes, children }: TabPlaceholderProps) => (
  <Placeholder
    fetching={isFetching}
    fetchingContent={() => (
      <View style={styles.tab}>
        <PlaceholderEllipse size={diameter} style={styles.chart} />
        {shapes.map((shape, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: shapes repeat, and never move
          <PlaceholderBlock key={index} style={styles[shape]} />
        ))}
      </View>
    )}
  >
    <View style={styles.tab}>{children}</View>
  </Placeholder>
)
