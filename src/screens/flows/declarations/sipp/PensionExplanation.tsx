/*
 * Explains the terms of tax law that the contribution section uses. The `of` prop picks an entry
 * from a table, and its title and content are spread into Help. Content is a plain string where
 * one paragraph is enough, and a function returning elements where the text needs a list, several
 * paragraphs or a link.
 */
import { StyleSheet } from 'react-native'
import { GovernmentLink, Help } from '@/components'
import { Typography } from '@/theme'
import { Statement, Statements } from '../Statements'

/**
 * The title of this entry ends in "if you:", and each statement completes that sentence, joined to
 * the next by "or": meeting one of them is enough. The amount of £3,600 is written here and again
 * under basicAmount, so both texts have to change together.
 */
const drawIndividual = () => (
  <Statements>
    <Statement>have relevant UK earnings chargeable to income tax for that tax year, or</Statement>
    <Statement>are resident in the UK at some time in that tax year, or</Statement>
    <Statement>
      were resident in the UK at some time in the five tax years before it, and also when you joined the plan,
      or
    </Statement>
    <Statement>
      have, or your spouse or civil partner has, general earnings from overseas Crown employment subject to UK
      tax, as defined by section 28 of the Income Tax (Earnings and Pensions) Act 2003.
    </Statement>
    <Typography size={14}>
      Without relevant UK earnings, the most that you can contribute is the basic amount, currently £3,600
      including tax relief. Legislation may change it.
    </Typography>
  </Statements>
)

const drawEarnings = () => (
  <Statements>
    <Typography size={14}>
      Most income that you earn and that is assessable to UK income tax counts. This includes employment
      income, but generally not pension income, dividends or most rental income.
    </Typography>
    <Typography size={14}>
      Further details regarding earnings that count as ‘relevant UK earnings’ can be found{' '}
      <GovernmentLink
        path="hmrc-internal-manuals/pensions-tax-manual/ptm044100#earnings"
        title="on the HMRC website"
      />
      .
    </Typography>
    <Typography size={14}>
      Contributions above the basic amount must not exceed your relevant UK earnings. If you are in doubt
      whether the earnings that you rely on count, we recommend that you seek professional advice.
    </Typography>
  </Statements>
)

/**
 * The keys are also the type of the `of` prop. A new entry can be used at once, while renaming one
 * makes the compiler reject the places that still ask for the old key.
 */
const terms = {
  individual: {
    title: 'You are a relevant UK Individual for a given tax year if you:',
    content: drawIndividual,
  },
  contributions: {
    title: 'Total Contributions',
    content:
      'The total of all contributions by you, your employer or any third party to all registered pension schemes of which you are a member, plus the basic-rate tax relief that is collected from HMRC and added to your plan.',
  },
  basicAmount: {
    title: 'The basic amount',
    content:
      'The basic amount is currently £3,600 including tax relief. It has not changed since 2006, but legislation may change it.',
  },
  earnings: { title: 'Relevant UK Earnings', content: drawEarnings },
}

// Inside a text a view stands on the baseline.
const styles = StyleSheet.create({ icon: { transform: [{ translateY: 3 }] } })

/** The icon behind a term of the tax law. */
export const PensionExplanation = ({ of }: { of: keyof typeof terms }) => (
  <Help {...terms[of]} style={styles.icon} />
)
