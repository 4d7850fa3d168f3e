/*
 * Lists a preset's ETFs by asset class together with its cash amount, and opens a security's own
 * screen on a press.
 */
import type { PresetLine } from '@/api'
import { AssetClassSections, UniverseSecurityCard } from '@/components'
import { navigate } from '@/services'
import { useSecurities } from './useSecurities'

const openSecurity = (securityId: number) => navigate('Tunnels', 'SecurityScreen', { securityId })

/** The ETFs of a preset. */
export const Securities = ({ presetId }: { presetId: number }) => {
  const { securitySections, cashAmount, securities } = useSecurities(presetId)
  // Each line is joined to its security by id. A line with no match among the loaded securities
  // draws nothing instead of failing.
  const renderItem = ({ security_id }: PresetLine) => {
    const security = securities.find(({ id }) => id === security_id)
    return (
      security && (
        <UniverseSecurityCard
          key={security_id}
          security={security}
          itemCategory="self-selected"
          onPress={openSecurity}
        />
      )
    )
  }
  return <AssetClassSections sections={securitySections} cashAmount={cashAmount} renderItem={renderItem} />
}
