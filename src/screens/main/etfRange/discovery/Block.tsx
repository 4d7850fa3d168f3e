import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { CollectionGroup } from '@/api'
import { Metrics } from '@/theme'
import { Heading, Icon, Touchable } from '@/ui'

/** What every layout of a group of collections is given. */
export interface GroupProps {
  collectionGroup: CollectionGroup
  /** With the id of what was pressed: a collection, or in the inline layout an ETF. */
  onPress: (id: number) => void
  style?: StyleProp<ViewStyle>
}

interface BlockProps {
  title: string
  /** Puts an icon behind the title. */
  onInfoPress?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const { grid } = Metrics

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, marginBottom: grid * 5 },
  title: { flexShrink: 1 },
  rows: { gap: grid * 3 },
})

/** Some rows under their title. */
export const Block = ({ title, onInfoPress, style, children }: BlockProps) => (
  <View style={style}>
    <View style={styles.titleRow}>
      <Heading size={20} style={styles.title}>
        {title}
      </Heading>
      {onInfoPress && (
        <Touchable accessibilityLabel={`About: ${title}`} hitSlop={grid * 3} onPress={onInfoPress}>
          <Icon size={24} source="info" />
        </Touchable>
      )}
    </View>
    <View style={styles.rows}>{children}</View>
  </View>
)
