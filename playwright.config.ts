import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/setup.ts',
  fullyParallel: true,
  // Fewer leave processors idle once nothing else runs beside them.
  workers: '100%',
  // A slow, shared machine must not fail a journey.
  timeout: 300_000,
  expect: { timeout: 30_000, toPass: { timeout: 120_000 } },
  // The same everywhere. A second try tells a race from a plain fault; the run ends by naming who needed it.
  retries: 1,
  // After all the others and alone: at once it would meet the same crowded moment.
  retryStrategy: 'isolated',
  reporter: [['list'], ['./e2e/secondTries.ts'], ['./e2e/places/elsewhere.ts']],
  use: {
    // Else a press on what isn't there takes all of the journey's time, twice.
    actionTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    // Recording a trace nearly doubles a run's time: ask for one with `--trace=retain-on-failure`.
    screenshot: 'only-on-failure',
  },
})
