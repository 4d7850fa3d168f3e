/*
 * Words a destination as a title and a subtitle, given a portfolio id, the value for a new
 * portfolio, or null before any choice. The card on the form and the cards in the sheet both draw
 * through it, so a value reads the same in both places.
 */
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { describePortfolioKind, getPortfolio, getPortfolioTitle } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { createNewPortfolioOptionValue } from '../isaForm'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    texts: { flexGrow: 1, flexShrink: 1, padding: Metrics.margin, gap: Metrics.grid },
    subtitle: { color: colors.contentOnBackgroundMinor },
  })

const useTexts = (value: number | null) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, value ?? undefined))
  const title = useAppSelector((state) =>
    value === null ? 'Choose portfolio' : getPortfolioTitle(state, value),
  )
  // Comes first because this value stands for a portfolio that doesn't exist yet, so neither
  // lookup above applies to it.
  if (value === createNewPortfolioOptionValue)
    return { title: 'Create new DIY portfolio', subtitle: 'Self-managed, ISA' }
  // When the lookup finds no portfolio the title is still kept, as "Choose portfolio" is for null,
  // and only the subtitle is general.
  if (!portfolio) return { title, subtitle: 'Destination for your ISA transfer' }
  return { title, subtitle: describePortfolioKind(portfolio) }
}

/** The two lines of a card. They go by the very value that is sent. */
export const Destination = ({ value }: { value: number | null }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { title, subtitle } = useTexts(value)
  return (
    <View style={styles.texts}>
      <Typography size={18} weight="semibold" lineHeight="small">
        {title}
      </Typography>
      <Typography size={14} lineHeight="small" style={styles.subtitle}>
        {subtitle}
      </Typography>
    </View>
  )
}
