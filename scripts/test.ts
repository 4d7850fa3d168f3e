import { buildForBrowsers } from './lib/build'
import { exportApp, seconds } from './lib/command'
import type { Step } from './lib/steps'
import { command, runTogether } from './lib/steps'

// Everything that CI runs, in three rounds: what fails in seconds comes first.

/** Of each build. More would only be in the way of what runs beside it. */
const workers = 3

const bundle = (name: string, platform: 'android' | 'ios'): Step => ({
  name,
  repeat: `npx expo export --platform ${platform} --output-dir dist/${platform}`,
  act: () => exportApp({ platform, folder: `dist/${platform}`, workers }),
})

const asIPhone = { PHONE: 'iphone' }

/** Jest has ended well in spite of failed tests before, and all that it proved was nothing. */
const mustFail = (name: string, options: string, env?: typeof asIPhone): Step => {
  const line = `npx jest ${options} --runInBand --roots=scripts --testMatch=**/scripts/lib/failing.ts`
  const step = command(name, line, env)
  return {
    ...step,
    act: async () => {
      const { code, output } = await step.act()
      if (code !== 0 && output.includes('1 failed, 1 total')) return { code: 0, output }
      return {
        code: 1,
        output: `${output}\nThis run must end with a failure for its failed test, not with ${code}.`,
      }
    },
  }
}

const quick: Step[] = [
  command('Types', 'npx tsc --noEmit'),
  command('Lint, formatting and import rules', 'npx biome ci --error-on-warnings .'),
  mustFail('A failing unit test is noticed', '-c jest.config.js'),
  mustFail('A failing journey on the phone modules is noticed', '-c phone/jest.config.js'),
  mustFail('A failing journey as an iPhone is noticed', '-c phone/jest.config.js', asIPhone),
]

// Not by workers: each journey loads the whole app, and Jest warns when it takes one long to give all that back.
const phoneJourneys = 'npx jest -c phone/jest.config.js --runInBand'

// Side by side, and within a list one after the other: each of the three takes about as long.
const builds = [
  command('Unit tests', 'npx jest --maxWorkers=4'),
  [
    { name: 'Browser build', repeat: 'npm start', act: () => buildForBrowsers({ workers }) },
    bundle('Android bundle', 'android'),
  ],
  [
    command('React Compiler takes every component', 'npx tsx scripts/compiler.ts'),
    command('Native projects for Android and iOS', 'npx tsx scripts/nativeProjects.ts'),
    // For all journeys on the phone modules, which would each do it again.
    command('App compiled for its phone modules', `${phoneJourneys} --testMatch=**/harness/compile.ts`),
  ],
]

/** What access and money hang on, and a story's page, which lies over the app only there. */
const forIPhone = [
  ...['signUp', 'registration', 'twoFactor', 'lock', 'links'],
  ...['payments', 'orders', 'withdrawals', 'transfers', 'etfPortfolio', 'notices'],
].map((name) => `phone/${name}.test.ts`)

// Three that take about as long as each other.
const onPhones = [
  command('Journeys on the phone modules, half 1', `${phoneJourneys} --shard=1/2`),
  command('Journeys on the phone modules, half 2', `${phoneJourneys} --shard=2/2`),
  // By path: a file that isn't there any more fails the run.
  command('Journeys as an iPhone', `${phoneJourneys} --runTestsByPath ${forIPhone.join(' ')}`, asIPhone),
]

const journeys: Step[] = [
  command('Journeys in a browser', 'npx playwright test'),
  ...onPhones,
  bundle('iOS bundle', 'ios'),
]

const main = async () => {
  const start = Date.now()
  for (const round of [quick, builds, journeys]) {
    const passed = await runTogether(round, {
      showOutputOf: ['Unit tests', 'Journeys in a browser', ...onPhones.map(({ name }) => name)],
    })
    if (!passed) {
      process.exitCode = 1
      return
    }
  }
  console.log(`Everything passed in ${seconds(start)}.`)
}

main()
