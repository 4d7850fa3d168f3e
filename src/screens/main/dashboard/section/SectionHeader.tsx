import { Pressable, StyleSheet } from 'react-native'
import type { Wrapper } from '@/api'
import { Known } from '@/components'
import { useAppSelector } from '@/hooks'
import { getClient, isClientBusiness } from '@/store'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'
import { ISAAnnualLimit } from '../balance/ISAAnnualLimit'
import { SIPPAnnualLimit } from '../balance/SIPPAnnualLimit'
import { sectionTitles } from './sectionTitles'

const { grid } = Metrics

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: grid * 2,
    minHeight: grid * 11,
    // A long title and its allowance take two lines on a small phone.
    paddingVertical: grid * 2,
  },
})

/** What the portfolios below have in common, and what may still be paid into them. */
export const SectionHeader = ({ type, onLongPress }: { type: Wrapper; onLongPress?: () => void }) => {
  const isBusiness = isClientBusiness(useAppSelector(getClient))
  // A business has only general accounts, so their title would tell nothing.
  if (isBusiness && type === 'GIA') return null
  return (
    <Pressable accessible={false} onLongPress={onLongPress} style={styles.row}>
      <Heading size={20}>{sectionTitles[type]}</Heading>
      <Known needs={['allowances']} isMinor>
        {type === 'ISA' && <ISAAnnualLimit />}
        {type === 'SIPP' && <SIPPAnnualLimit />}
      </Known>
    </Pressable>
  )
}
