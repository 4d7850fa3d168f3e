/*
 * Checks the rows that the hook builds: all of them with full data, none but the ISIN without
 * data, and the fallback for unknown codes.
 */
import { renderHook } from '@testing-library/react-native'
import type { SecurityProperties } from './useSecurityDetails'
import { useSecurityDetails } from './useSecurityDetails'

/**
 * The cast lets a test pass partial facts and codes that the types may not allow. The ISIN is
 * given each time, so its row is always there.
 */
const getRows = (securityProperties?: object) =>
  renderHook(() =>
    useSecurityDetails({ securityProperties: securityProperties as SecurityProperties, isin: 'IE01' }),
  ).result.current.securityDetailsData

// Zeros count as facts: the yield is the non-empty string '0.00', and a size of 0 isn't null.
// 1234.9 becomes £1,234m, cut and not rounded up.
test('every fact has its card and its help', () => {
  const rows = getRows({
    dividends_type: 'DISTRIBUTING',
    estimated_yield: '0.00',
    dividends_frequency: 'SEMI_ANNUALLY',
    ter: '0.20',
    esg_classification: 'ARTICLE_6',
    is_hedged: true,
    replication_method: 'PHYSICAL_FULL',
    fund_size_mm: 1234.9,
    share_class_size_mm: 0,
  })
  expect(rows.map(({ title, value, description }) => [title, value, description.title])).toEqual([
    ['Dividend type', 'Distributing', 'Distributing'],
    ['Dividend yield', '0.00%', 'Dividend yield 0.00%'],
    ['Dividends paid out', 'Semi-annually', 'Semi-annually'],
    ['TER', '0.20%', 'Total Expense Ratio 0.20%'],
    ['ESG classification', 'Not ESG screened', 'Not ESG screened'],
    ['Currency hedged', '£ hedged', 'Currency hedged'],
    ['Replication method', 'Physical Full', 'Physical Full'],
    ['ISIN', 'IE01', 'ISIN IE01'],
    ['Fund size', '£1,234m', 'Fund size £1,234m'],
    ['Share class AUM ', '£0m', 'Share class AUM £0m'],
  ])
})

// Covers the different ways of being absent: no properties at all, an empty string, null and
// false.
test.each([
  undefined,
  { estimated_yield: '', dividends_frequency: null, is_hedged: false, fund_size_mm: null },
])('facts that are missing have no card: %j', (facts) =>
  expect(getRows(facts).map(({ title }) => title)).toEqual(['ISIN']),
)

// The slice leaves out the ISIN row, which comes third here.
test('a code that the app doesn’t know has a card without help', () =>
  expect(getRows({ dividends_type: 'OTHER', esg_classification: 'ARTICLE_7' }).slice(0, 2)).toEqual([
    { title: 'Dividend type', value: '', description: { title: '', text: '' } },
    { title: 'ESG classification', value: 'ESG screened', description: { title: '', text: '', isEsg: true } },
  ]))
