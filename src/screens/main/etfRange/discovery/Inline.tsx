/*
 * Turns a group's collections into one flat list of ETF cards, cut short until "Show all" is
 * pressed. Here onPress gets an ETF's id.
 */
import { useState } from 'react'
import { UniverseSecurityCard } from '@/components'
import { useAppSelector } from '@/hooks'
import { getVisibleSecurities } from '@/store'
import { Button } from '@/ui'
import type { GroupProps } from './Block'
import { Block } from './Block'

const previewLength = 2

/** The ETFs of a group themselves, the first two at first. */
export const Inline = ({ collectionGroup: { title, collections }, onPress, style }: GroupProps) => {
  const visible = useAppSelector(getVisibleSecurities)
  const [showsAll, setShowsAll] = useState(false)
  // The collections keep their order, but within one the ETFs follow the visible range. The Set
  // drops repeats by identity, which works because all the objects come from the same visible
  // list.
  const securities = [
    ...new Set(
      collections.flatMap(({ security_ids }) => visible.filter(({ id }) => security_ids.includes(id))),
    ),
  ]
  const shown = showsAll ? securities : securities.slice(0, previewLength)
  return (
    <Block title={title} style={style}>
      {shown.map((security) => (
        <UniverseSecurityCard
          key={security.id}
          security={security}
          itemCategory="all-etfs"
          onPress={onPress}
        />
      ))}
      {shown.length < securities.length && (
        <Button title="Show all" type="outline" block onPress={() => setShowsAll(true)} />
      )}
    </Block>
  )
}
