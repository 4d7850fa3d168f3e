/*
 * Explains the pension's annual allowance in three paragraphs, with the current sum from the store
 * and a link to the government's page. It takes no props, so it can be put into a help sheet as it
 * is.
 */
import { StyleSheet, View } from 'react-native'
import { GovernmentLink } from '@/components'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import { getSIPPAllowance } from '@/store'
import { Metrics, Typography } from '@/theme'

const styles = StyleSheet.create({ text: { gap: Metrics.margin } })

export const AllowanceRules = () => {
  // Undefined while the store holds no SIPP allowance, and passed on to formatMoney like that.
  const allowance = useAppSelector(getSIPPAllowance)?.total_allowance
  return (
    <View style={styles.text}>
      <Typography size={14}>
        {`The pension annual allowance is currently ${formatMoney(allowance)} or 100 percent of your qualifying earnings (whichever is lower).`}
      </Typography>
      <Typography size={14}>
        The annual allowance applies to all of your private pensions combined, if you have more than one.
      </Typography>
      <Typography size={14}>
        You can{' '}
        <GovernmentLink
          path="tax-on-your-private-pension/annual-allowance"
          title="read more about your annual allowance at GOV.UK"
        />
      </Typography>
    </View>
  )
}
