/*
 * Fills the nomination sheet with one of two bodies, chosen by limit alone. Without a limit it
 * warns, shows the account and offers to confirm; with one it gives the days passed and can only
 * be closed.
 */
import { StyleSheet, View } from 'react-native'
import type { ClientBankAccount } from '@/api'
import { BankAccountCard } from '@/components'
import { pluralize } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button } from '@/ui'
import type { NominationLimit } from './getNominationLimit'

interface NominationProps {
  account: ClientBankAccount
  limit: NominationLimit
  /**
   * The result isn't used here, so an async handler fits; useBankAccount deals with its outcome.
   */
  onConfirm: () => unknown
  onClose: () => void
}

const styles = StyleSheet.create({ body: { gap: Metrics.grid * 4 } })

const warning =
  'Once the nominated bank account is changed you will not be able to make another change for 30 days.\n\nPlease confirm that you are nominating the correct bank account.'

/**
 * The count can be 0 on the day of a nomination. The limit is an object, so { daysFromNomination:
 * 0 } is still truthy and leads here, not to the warning.
 */
const getRefusal = (days: number) =>
  `It's been ${pluralize(days, 'day')} since the last update to your bank account (instead of the usual 30). If you'd like to update it now, please reach out to our customer support team and let them know the reason`

/** Asks before withdrawals go to another account, or says why they can't yet. */
export const Nomination = ({ account, limit, onConfirm, onClose }: NominationProps) => (
  <View style={styles.body}>
    <Typography align="center">{limit ? getRefusal(limit.daysFromNomination) : warning}</Typography>
    {limit ? (
      <Button title="Close" type="outline" block onPress={onClose} />
    ) : (
      <>
        <BankAccountCard account={account} />
        <Button title="Confirm" block onPress={onConfirm} />
      </>
    )}
  </View>
)
