/*
 * Runs benchmark figures picked by name on the command line, from one table that pairs each name
 * with its function. The names are checked before anything is measured, so a typo costs no
 * waiting. What is left goes to `runFigures` in a single call, and a failure there ends up as the
 * exit code of the process.
 */
import { bankReturn } from './bench/figures/bankReturn'
import { chart } from './bench/figures/chart'
import { holdings } from './bench/figures/holdings'
import { modules } from './bench/figures/modules'
import { portfolioPage } from './bench/figures/portfolioPage'
import { refresh } from './bench/figures/refresh'
import { registration } from './bench/figures/registration'
import { risk } from './bench/figures/risk'
import { search } from './bench/figures/search'
import { sizes } from './bench/figures/sizes'
import { start } from './bench/figures/start'
import { store } from './bench/figures/store'
import { transactions } from './bench/figures/transactions'
import { transferForm } from './bench/figures/transferForm'
import { unlock } from './bench/figures/unlock'
import type { Figure } from './bench/runFigures'
import { runFigures } from './bench/runFigures'

// Figures to compare side by side, in one run on one machine. Nothing here passes or fails.
// `npm run bench -- start sizes` measures only those.

const figures: [name: string, figure: Figure][] = [
  ['start', start],
  ['bankReturn', bankReturn],
  ['modules', modules],
  ['unlock', unlock],
  ['refresh', refresh],
  ['portfolioPage', portfolioPage],
  ['chart', chart],
  ['risk', risk],
  ['search', search],
  ['holdings', holdings],
  ['transactions', transactions],
  ['registration', registration],
  ['transferForm', transferForm],
  ['store', store],
  ['sizes', sizes],
]

const main = async () => {
  const names = figures.map(([name]) => name)
  const asked = process.argv.slice(2)
  const unknown = asked.find((name) => !names.includes(name))
  if (unknown) {
    console.error(`No figure is called "${unknown}". There are: ${names.join(', ')}.`)
    // Set instead of calling `process.exit`, so that Node can still write the message out before
    // it ends by itself.
    process.exitCode = 1
    return
  }
  // Filtering the table keeps its order and drops repeats: `sizes start sizes` measures start,
  // then sizes, once each. No name at all means the whole table.
  const chosen = figures.filter(([name]) => asked.length === 0 || asked.includes(name))
  await runFigures(chosen.map(([, figure]) => figure))
}

main().catch((error) => {
  console.error(error)
  process.exitCode = 1
})
