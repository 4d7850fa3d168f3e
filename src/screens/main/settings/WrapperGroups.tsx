import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Portfolio, Wrapper } from '@/api'
import { useAppSelector } from '@/hooks'
import { getRegulatoryTypesPositions } from '@/store'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'

interface WrapperGroupsProps<Item> {
  items: Item[]
  titles?: Record<Wrapper, string>
  titleSize?: number
  /** Must give the element its key. */
  renderItem: (item: Item) => ReactNode
}

const usualTitles = { GIA: 'General', ISA: 'ISA', SIPP: 'Personal pension' }

const styles = StyleSheet.create({ group: { gap: Metrics.grid * 3 } })

/** Cards under their accounts, in the order of the dashboard. An account without a card has no title. */
export const WrapperGroups = <Item extends Pick<Portfolio, 'regulatory_type'>>({
  items,
  titles = usualTitles,
  titleSize = 16,
  renderItem,
}: WrapperGroupsProps<Item>) =>
  useAppSelector(getRegulatoryTypesPositions).map((wrapper) => {
    const members = items.filter(({ regulatory_type }) => regulatory_type === wrapper)
    if (members.length === 0) return null
    return (
      <View key={wrapper} testID={`group-${wrapper}`} style={styles.group}>
        <Heading size={titleSize}>{titles[wrapper]}</Heading>
        {members.map(renderItem)}
      </View>
    )
  })
