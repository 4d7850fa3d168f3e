/*
 * Lists the popular ETFs as cards and ends with a card that leads to the whole range. The list and
 * the count come from one hook, the ids of the draft from another.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { SecurityCard } from '@/components'
import { useDraftIds } from '../useDraftIds'
import { Block } from './Block'
import { ShowAllCard } from './ShowAllCard'
import { usePopularETFs } from './usePopularETFs'

interface PopularETFsProps {
  showDraftPortfolio?: boolean
  onSecurityPress: (securityId: number) => void
  onShowAllPress: () => void
  style?: StyleProp<ViewStyle>
}

export const PopularETFs = ({
  showDraftPortfolio = false,
  onSecurityPress,
  onShowAllPress,
  style,
}: PopularETFsProps) => {
  // The count is of all visible ETFs, not of the cards above it: two popular ones can stand over
  // "Show all 3 ETFs".
  const { etfsCount, popularETFs } = usePopularETFs()
  // The flag goes in as an argument because a hook can't be called conditionally.
  const draftIds = useDraftIds(showDraftPortfolio)
  return (
    <Block title="Popular ETFs" style={style}>
      {popularETFs.map((security) => (
        <SecurityCard
          key={security.id}
          security={security}
          itemCategory="all-etfs"
          added={draftIds.has(security.id)}
          onPress={onSecurityPress}
          testID={`popular-security-card-${security.id}`}
        />
      ))}
      <ShowAllCard title={`Show all ${etfsCount} ETFs`} onPress={onShowAllPress} />
    </Block>
  )
}
