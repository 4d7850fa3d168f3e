import type { SecurityCardProps } from './SecurityCard'
import { SecurityCard } from './SecurityCard'
import { SecurityLabels } from './SecurityLabels'

/** An ETF in a list of the range, with its key figures. */
export const UniverseSecurityCard = (props: Omit<SecurityCardProps, 'children' | 'testID'>) => {
  const { id, properties, estimated_yield } = props.security
  return (
    <SecurityCard {...props} testID={`universe-security-card-${id}`}>
      <SecurityLabels securityProperties={{ ...properties, estimated_yield }} />
    </SecurityCard>
  )
}
