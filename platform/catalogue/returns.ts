import { z } from 'zod'
import { Preset, PresetPerformancePoint, Projection } from '../../src/api/records/portfolio'
import { SecurityHistory, SecurityTotalReturns } from '../../src/api/records/securities'
import { todayOf } from '../days'
import { findPreset } from '../find'
import type { Call } from '../http'
import { invalid, route } from '../http'
import { DEFAULT_PRESET, LONGEST_TERM } from '../money/newPortfolio'
import { performanceOf, projectionOf } from './presetReturns'
import { historyOf, totalReturnsOf } from './prices'
import { securityOf } from './range'
import { presetOf } from './subjects'

const DEFAULT_TERM = 10
const LARGEST_DEPOSIT = 1e9
/** Each is named, also when it is empty. */
const AMOUNTS = ['initial_deposit', 'one_off_payment', 'monthly_deposit']

const getProjection = ({ world, query }: Call): Projection => {
  const missing = AMOUNTS.find((key) => !query.has(key))
  if (missing) throw invalid(missing)
  const read = (key: string, largest: number, fallback = 0) => {
    const text = query.get(key)
    const value = text ? Number(text) : fallback
    if (!(value >= 0 && value <= largest)) throw invalid(key)
    return value
  }
  const preset = findPreset(world, Number(query.get('preset') || DEFAULT_PRESET))
  if (!preset) throw invalid('preset')
  const term = read('term', LONGEST_TERM, DEFAULT_TERM)
  if (!Number.isInteger(term)) throw invalid('term')
  return projectionOf(preset, {
    // The app has added `one_off_payment` to it already.
    deposit: read('initial_deposit', LARGEST_DEPOSIT),
    monthly: read('monthly_deposit', LARGEST_DEPOSIT),
    term,
  })
}

export const returnRoutes = [
  route(
    'GET',
    '/securities/:id/history/',
    ({ world, params }) => historyOf(securityOf(world, params.id), todayOf(world)),
    { answer: SecurityHistory },
  ),
  route(
    'GET',
    '/securities/:id/total-returns/',
    ({ world, params }) => totalReturnsOf(securityOf(world, params.id), todayOf(world)),
    { answer: SecurityTotalReturns },
  ),
  route('GET', '/portfolio/set/', ({ world }) => world.catalogue.presets, { answer: z.array(Preset) }),
  route(
    'GET',
    '/history/preset-performance/:id/',
    ({ world, params }) => performanceOf(presetOf(world, params.id), todayOf(world)),
    { answer: z.array(PresetPerformancePoint) },
  ),
  route('GET', '/projections/growth/', getProjection, { answer: Projection }),
]
