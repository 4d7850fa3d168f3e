/*
 * Shows one savings plan in a ManageTypeCard: the title and label of the portfolio, a logo for
 * direct debits, and a sentence with amount and schedule. The portfolio is looked up in the store
 * by the `portfolio_id` of the payment. If it isn't there, the names are left out and the sentence
 * still stands.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { OpenBankingPayment } from '@/api'
import { useAppSelector } from '@/hooks'
import { formatMoney, formatOrdinal, weekDays } from '@/services'
import { getClient, getPortfolio, getPortfolioColor, getPortfolioLabel, getPortfolioTitle } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Picture } from '../../ui/Picture'
import { ManageTypeCard } from '../portfolio/ManageTypeCard'

/** A direct debit names no frequency, and its portfolio is its `goal`: the caller adds `portfolio_id`. */
type Payment = Pick<OpenBankingPayment, 'portfolio_id' | 'amount'> &
  Partial<Pick<OpenBankingPayment, 'frequency' | 'start_day_week' | 'day_of_month'>>

/**
 * `children` and `color` are left out because the card sets both itself; the other props go on to
 * ManageTypeCard.
 */
type PaymentCardProps = Omit<ComponentProps<typeof ManageTypeCard>, 'children' | 'color'> & {
  payment: Payment
  type?: 'DIRECT_DEBIT' | 'OPEN_BANKING'
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: grid * 5, paddingVertical: grid * 6, gap: grid * 6 },
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: grid * 2 },
    names: { flex: 1, gap: grid },
    label: { color: colors.contentOnBackgroundMinor },
    mark: { width: grid * 21, height: grid * 6 },
  })

/** When the plan pays, or only how often if its day isn't known. */
const getSchedule = ({ frequency, start_day_week, day_of_month }: Payment) => {
  // Anything but the two weekly values counts as monthly, also a missing frequency. Day 22 gives
  // `on 22nd of each month`, and no day gives `each month`.
  if (frequency !== 'WEEKLY' && frequency !== 'FORTNIGHT')
    return day_of_month ? `on ${formatOrdinal(day_of_month)} of each month` : 'each month'
  // The ids of `weekDays` are strings, so the number is turned into one first: 3 becomes `3` and
  // finds Wednesday. A null or missing day becomes a word that matches no id, and the text then
  // tells only how often.
  const day = weekDays.find(({ id }) => id === String(start_day_week))
  const often = frequency === 'WEEKLY' ? 'every week' : 'every two weeks'
  return day ? `on ${day.name} ${often}` : often
}

/** One savings plan: into which portfolio it pays, how much and when. */
export const PaymentCard = ({ payment, type, ...rest }: PaymentCardProps) => {
  const { theme } = useTheme()
  const styles = useStyleSheet(styleSheetCreator)
  const portfolio = useAppSelector((state) => getPortfolio(state, payment.portfolio_id))
  // Read whether or not the portfolio is found, but drawn only if it is.
  const title = useAppSelector((state) => getPortfolioTitle(state, payment.portfolio_id))
  // The label depends on the client as well, and is worked out only once there is a portfolio to
  // describe.
  const label = useAppSelector((state) => portfolio && getPortfolioLabel(portfolio, getClient(state)))
  return (
    <ManageTypeCard {...rest} color={getPortfolioColor(portfolio, theme)}>
      <View style={styles.content}>
        <View style={styles.row}>
          <View style={styles.names}>
            {portfolio && (
              <Typography size={18} weight="semibold" lineHeight="small">
                {title}
              </Typography>
            )}
            {label ? (
              <Typography size={14} lineHeight="small" style={styles.label}>
                {label}
              </Typography>
            ) : null}
          </View>
          {type === 'DIRECT_DEBIT' && (
            <Picture source="screens.flows.directDebit.logo" contentFit="contain" style={styles.mark} />
          )}
        </View>
        <Typography size={14} lineHeight="small">
          {`${formatMoney(payment.amount)} ${getSchedule(payment)}`}
        </Typography>
      </View>
    </ManageTypeCard>
  )
}
