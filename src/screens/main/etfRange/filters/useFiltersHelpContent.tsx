/*
 * Supplies the explanations for the dividend, ESG and currency-hedging filters as functions that
 * return elements. The texts are constants outside the hook; the hook is needed only for the press
 * handler of the ESG link.
 */
import { StyleSheet } from 'react-native'
import { NotesHelpContent } from '@/components'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { TextLink } from '@/ui'

const styles = StyleSheet.create({ more: { marginTop: Metrics.margin } })

/**
 * These names repeat the chip labels of dividends_type in useFilters, so rewording one place means
 * rewording the other.
 */
const dividends = [
  {
    name: 'Acc',
    description:
      'An accumulating ETF automatically reinvests any income from its underlying holdings back into the ETF, rather than paying it out (as with a distributing ETF).',
  },
  {
    name: 'Yield',
    description:
      'A distributing ETF pays out the income from its underlying holdings, rather than automatically reinvesting it (as with an accumulating ETF).',
  },
]

/**
 * The const assertion keeps the icon's type as this exact path instead of widening it to string.
 */
const esg = {
  name: 'ESG',
  icon: 'components.securityLabels.esg',
  description:
    'ESG stands for Environmental, Social and Governance, and means the underlying holdings of the ETF have been screened for some or all of these criteria.',
} as const

const hedged = {
  name: '£ Hedged',
  description:
    'Currency-hedged ETFs are designed to protect investors from exchange rate movements when holding overseas assets.',
}

/** The bodies of the filters' help sheets. */
export const useFiltersHelpContent = () => {
  const { handlePressOnESG } = useBrimvaleLinks()
  // Nothing is drawn until one of these functions is called, so a caller can hold all three and
  // render just the one it needs.
  return {
    dividendsTypeHelpContent: () => <NotesHelpContent items={dividends} />,
    // The explicit {' '} in the text keeps a space before the link, because JSX drops whitespace
    // at a line's end.
    esgHelpContent: () => (
      <NotesHelpContent items={[esg]}>
        <Typography style={styles.more}>
          If you don’t know what ESG is and want to learn more, read about it in our{' '}
          <TextLink size={16} onPress={handlePressOnESG}>
            information page.
          </TextLink>
        </Typography>
      </NotesHelpContent>
    ),
    hedgedHelpContent: () => <NotesHelpContent items={[hedged]} />,
  }
}
