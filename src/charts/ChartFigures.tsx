import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Placeholder } from '../ui/placeholder/Placeholder'
import { PlaceholderBlock } from '../ui/placeholder/PlaceholderBlock'
import type { SeriesPoint } from './line/types'
import { SelectedFigure } from './SelectedFigure'

interface ChartFiguresProps {
  /** The point under the finger. It takes the place of the children. */
  selected?: SeriesPoint
  fetching: boolean
  placeholderStyle: StyleProp<ViewStyle>
  children: ReactNode
}

// The figures keep their height, so that the chart stays where the finger is.
const styles = StyleSheet.create({ figures: { height: 64, justifyContent: 'center' } })

/** What stands above a line of prices. */
export const ChartFigures = ({ selected, fetching, placeholderStyle, children }: ChartFiguresProps) =>
  selected ? (
    <SelectedFigure
      amount={selected.value}
      date={selected.date}
      pattern="dd MMM yyyy"
      style={styles.figures}
    />
  ) : (
    <View style={styles.figures}>
      <Placeholder fetching={fetching} fetchingContent={() => <PlaceholderBlock style={placeholderStyle} />}>
        {children}
      </Placeholder>
    </View>
  )
