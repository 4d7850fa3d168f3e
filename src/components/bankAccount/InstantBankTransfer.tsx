/*
 * Offers the linking of a bank account as a card, together with a sheet that explains open
 * banking. The hook supplies what acts: the card and the sheet's button share its setupBank, and
 * the link inside the card presents the sheet through its ref. The card shows as busy while the
 * hook reports a running operation.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { ServiceTypeCard } from '../../ui/ServiceTypeCard'
import { Touchable } from '../../ui/Touchable'
import { AboutOpenBankingSheet } from './AboutOpenBankingSheet'
import { useInstantBankTransfer } from './useInstantBankTransfer'

interface InstantBankTransferProps {
  /** The portfolio that the client was funding, and comes back to. */
  portfolioId?: number
  /**
   * Changes the card's title only. Whether an account may be added is worked out from the store.
   */
  hasBankAccounts?: boolean
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    about: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: grid,
      marginTop: grid * 3,
    },
    aboutText: { flexShrink: 1, color: colors.contentOnBackgroundPrimary },
  })

/** Links a bank account through open banking, for a client who may add one. */
export const InstantBankTransfer = ({ portfolioId, hasBankAccounts }: InstantBankTransferProps) => {
  const { primary } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  // Has to stay above the early return, since hooks must run in the same order on every render.
  const { isIO, canCreateBankAccount, setupBank, aboutOpenBankingSheetRef, handleOpenBankingDetails } =
    useInstantBankTransfer({ portfolioId })
  // Leaves out the sheet as well. This happens, for example, with five accounts, or for a
  // completed client who has an approved one.
  if (!canCreateBankAccount) return null
  return (
    <>
      <ServiceTypeCard
        title={hasBankAccounts ? 'Link another account' : 'Instant bank transfer'}
        description="Fund your account in seconds using Open Banking. From an account in your own name"
        icon="screens.flows.addFunds.instantBankTransfer"
        isBusy={isIO}
        onPress={setupBank}
      >
        <Touchable hitSlop={grid * 3} onPress={handleOpenBankingDetails} style={styles.about}>
          <Typography lineHeight="small" style={styles.aboutText}>
            How Open Banking works
          </Typography>
          <Icon size={24} source="question" tintColor={primary} />
        </Touchable>
      </ServiceTypeCard>
      <AboutOpenBankingSheet ref={aboutOpenBankingSheetRef} onPressSetupBank={setupBank} />
    </>
  )
}
