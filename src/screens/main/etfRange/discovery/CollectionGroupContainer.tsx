import type { ComponentType } from 'react'
import type { GroupProps } from './Block'
import { Blocks } from './Blocks'
import { FeaturedPartner } from './FeaturedPartner'
import { Inline } from './Inline'

const layouts: Partial<Record<string, ComponentType<GroupProps>>> = {
  featured: FeaturedPartner,
  blocks: Blocks,
  inline: Inline,
}

/** A group of collections in the layout that the platform names; nothing for one that the app doesn't know. */
export const CollectionGroupContainer = (props: GroupProps) => {
  const Group = layouts[props.collectionGroup.layout]
  return Group ? <Group {...props} /> : null
}
