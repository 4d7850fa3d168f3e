/*
 * Draws one transaction as a row that does one of two things on a press. If `is_deletable` is set,
 * it leads to the manual payment flow; otherwise it unfolds the details below the columns. Whether
 * it is unfolded is the row's own state, unknown to the list.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Transaction } from '@/api'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { formatDate } from '@/services'
import { getPortfolioName, NavigationActions } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Icon } from '@/ui'
import { PressableRow } from '../PressableRow'
import { formatAmount } from './formatAmount'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    columns: { flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
    left: { flex: 1, minWidth: '40%', gap: grid },
    right: { flexShrink: 1, gap: grid },
    state: { flexDirection: 'row', alignItems: 'center', gap: grid },
    stateIcon: { width: 16, height: 16 },
    minor: { flexShrink: 1, color: colors.contentOnBackgroundMinor },
    details: { marginTop: grid * 2, color: colors.contentOnBackgroundAdditional },
  })

/** A component of its own, so that only opened rows watch the store. */
const Details = ({ description, goal }: Transaction) => {
  const styles = useStyleSheet(styleSheetCreator)
  const portfolioLine = useAppSelector((state) => getPortfolioName(state, goal))
  return (
    <Typography size={14} style={styles.details}>
      {[description, portfolioLine].filter(Boolean).join('\n')}
    </Typography>
  )
}

/** A transaction, or a transfer of ETFs. A top-up that is only announced leads to its bank details. */
export const TransactionItem = ({ transaction }: { transaction: Transaction }) => {
  // `goal` is the id of the portfolio: it goes out as `portfolioId` and into `getPortfolioName`.
  // Only the state 'DONE' gets the success icon; every other state shows the clock, with
  // `state_title` to explain it.
  const { id, goal, title, credit, created, state, state_title, is_deletable } = transaction
  const styles = useStyleSheet(styleSheetCreator)
  const dispatch = useAppDispatch()
  // Lost when the list unmounts a row that is far off the screen: scrolled back to, the row is
  // closed again.
  const [isOpen, setOpen] = useState(false)

  // Passes the id of this transaction along with its portfolio and credit, so the flow is opened
  // for this top-up and not just for the portfolio.
  const showBankDetails = () =>
    dispatch(
      NavigationActions.setFlow({
        flowName: 'money-manual-payment',
        screen: 'ManualTransferAmountScreen',
        parameters: { portfolioId: goal, credit, transactionId: id },
      }),
    )

  // The expanded state is told to screen readers only where a press unfolds something. The test
  // for `is_deletable` decides the press, this state and the extra icon at the right, so the three
  // have to change together.
  return (
    <PressableRow
      accessibilityState={is_deletable ? undefined : { expanded: isOpen }}
      onPress={is_deletable ? showBankDetails : () => setOpen(!isOpen)}
      testID={`transaction-${id}`}
    >
      <View style={styles.columns}>
        <View style={styles.left}>
          <Typography lineHeight="small">{title}</Typography>
          <View style={styles.state}>
            {state === 'DONE' ? (
              <Icon size={24} source="success" style={styles.stateIcon} />
            ) : (
              <Icon size={16} source="clock" tintColor={styles.minor.color} />
            )}
            <Typography size={14} lineHeight="small" style={styles.minor}>
              {state_title}
            </Typography>
          </View>
        </View>
        <View style={styles.right}>
          <Typography weight="semibold" lineHeight="small" align="right">
            {formatAmount(transaction)}
          </Typography>
          <Typography size={14} lineHeight="small" align="right" style={styles.minor}>
            {formatDate(created, 'd MMM yyyy H:mm')}
          </Typography>
        </View>
        {is_deletable && <Icon size={24} source="more" tintColor={styles.minor.color} />}
      </View>
      {isOpen && <Details {...transaction} />}
    </PressableRow>
  )
}
