import type { Preset, PresetLine } from '../../src/api/records/portfolio'
import type { Security } from '../../src/api/records/securities'
import type { Setting } from './setting'
import { document, picture } from './setting'

const WORLD = 1
const EMERGING = 2
const BONDS = 5
const GOLD = 7
const CASH = 2

interface Mix {
  stocks: number
  bonds: number
  gold: number
}

interface Outline extends Mix {
  id: number
  title: string
  type: Preset['type']
  risk: number
  summary: string
  featuredOrder?: number
}

const GROWTH = Array.from({ length: 10 }, (_, place): Outline => {
  const step = place + 1
  const isHighest = step === 10
  return {
    id: step,
    title: `Growth ${step}`,
    type: 'GROWTH',
    risk: Math.round(1 + (place * 6) / 9),
    summary: isHighest ? 'Shares only, for the long run' : `${10 * step}% shares, the rest calmer`,
    stocks: isHighest ? 98 : 10 * step,
    bonds: isHighest ? 0 : 93 - 10 * step,
    gold: isHighest ? 0 : 5,
  }
})

const FEATURED_ORDER: Record<number, number> = { 20: 3, 40: 1, 80: 2, 100: 4 }

const READY_MADE = [20, 40, 60, 80, 100].map((share, place): Outline => {
  const stocks = Math.min(share, 100 - CASH)
  return {
    id: 21 + place,
    title: `Morrowfold ${share}% Equity`,
    type: 'SELF_SELECTED',
    risk: [2, 3, 4, 6, 7][place]!,
    summary: share === 100 ? 'All in shares' : `${share}% shares, ${100 - share}% bonds and cash`,
    stocks,
    bonds: 100 - CASH - stocks,
    gold: 0,
    featuredOrder: FEATURED_ORDER[share],
  }
})

/** Past yearly return in percent, by the share of stocks. */
const pastReturn = (stocks: number) => (1.6 + 0.06 * stocks).toFixed(2)

const write = (outline: Outline, securities: Security[], setting: Setting): Preset => {
  const { id, type, title, stocks, bonds, gold } = outline
  const amounts: [securityId: number, amount: number][] = [
    [WORLD, (stocks * 3) / 5],
    [EMERGING, (stocks * 2) / 5],
    [BONDS, bonds],
    [GOLD, gold],
  ]
  const lines = amounts.flatMap(([securityId, amount], place) => {
    const security = securities.find((each) => each.id === securityId)!
    const line: PresetLine = {
      id: 10 * id + place + 1,
      security_id: securityId,
      title: security.title,
      amount: Number(amount.toFixed(2)),
    }
    return amount > 0 ? [{ line, security }] : []
  })
  const linesOf = (assetClass: Security['type']) =>
    lines.filter(({ security }) => security.type === assetClass).map(({ line }) => line)
  const slug = title.toLowerCase().replace(/[^a-z0-9]+/g, '-')
  return {
    id,
    title,
    type,
    short_description: outline.summary,
    description: [
      `**${title}** holds ${stocks}% in shares from all over the world.`,
      bonds > 0 ? 'Bonds soften the falls:\n\n- they pay steady income\n- they move less than shares' : '',
      'Investments can go down as well as up.',
    ]
      .filter(Boolean)
      .join('\n\n'),
    risk: outline.risk,
    fee: type === 'SELF_SELECTED' ? '0.25' : null,
    ter: lines
      .reduce((total, { line, security }) => total + (line.amount * Number(security.ter)) / 100, 0)
      .toFixed(2),
    twr: pastReturn(stocks),
    kiid: document(setting, `key-features-${slug}`),
    logo_mobile: picture(setting, 'tiles', slug),
    banner: picture(setting, 'banners', slug),
    ...(outline.featuredOrder && { featured_order: outline.featuredOrder }),
    preset_stocks: linesOf('STOCK'),
    preset_bonds: linesOf('BOND'),
    preset_alternatives: linesOf('ALTERNATIVE'),
    preset_cash: `${CASH}.00`,
  }
}

/** Growth presets first, low risk first. */
export const seedPresets = (securities: Security[], setting: Setting): Preset[] =>
  [...GROWTH, ...READY_MADE].map((outline) => write(outline, securities, setting))

export const linesOf = (preset: Preset): PresetLine[] => [
  ...preset.preset_stocks,
  ...preset.preset_bonds,
  ...preset.preset_alternatives,
]
