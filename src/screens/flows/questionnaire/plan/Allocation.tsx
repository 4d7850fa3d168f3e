/*
 * Shows what the plan would invest in: the model of the chosen preset and the list of its asset
 * classes. Both are drawn from `preset`, so they follow the form and not the saved portfolio. A
 * press on a security opens its own page.
 */
import { StyleSheet, View } from 'react-native'
import { AllocationList, ModelAllocation, RiskField } from '@/components'
import { usePresetAllocation } from '@/hooks'
import { navigate } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import { Icon } from '@/ui'
import { DefaultPensionCard } from './DefaultPensionCard'
import type { PlanProps } from './PlanProps'

const { margin } = Metrics

/**
 * `flex: 1` makes the text wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  reason: { flexDirection: 'row', alignItems: 'center', gap: margin },
  text: { flex: 1 },
})

export const Allocation = ({ portfolio, preset, control }: PlanProps) => {
  const { primary } = useTheme().theme.colors
  const classes = usePresetAllocation(preset)
  // The default pension has no risk to choose, so a card replaces the risk field, and the text
  // speaks of the profile instead of answers.
  const isDefault = portfolio.is_default_preset_used

  // Opens the ETF's page outside the journey, only to be read: any report from there would end the journey.
  const openSecurity = ({ security_id: securityId }: { security_id: number }) =>
    navigate('Tunnels', 'SecurityScreen', { portfolioId: portfolio.id, securityId })
  return (
    <>
      {isDefault ? <DefaultPensionCard /> : <RiskField portfolio={portfolio} control={control} />}
      <View style={styles.reason}>
        <Icon size={48} source="flag" tintColor={primary} />
        <Typography size={14} style={styles.text}>
          {isDefault
            ? 'Based on your profile we would put you in the following portfolio'
            : 'Based on your answers this portfolio could work for you'}
        </Typography>
      </View>
      <ModelAllocation preset={preset} />
      <AllocationList data={classes} hideAmount onItemPress={openSecurity} />
    </>
  )
}
