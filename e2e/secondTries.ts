import { relative } from 'node:path'
import type { FullConfig, Reporter, Suite } from '@playwright/test/reporter'

/** Ends a run by naming the journeys that passed only at their second try. */
class SecondTries implements Reporter {
  private suite?: Suite

  onBegin(_: FullConfig, suite: Suite) {
    this.suite = suite
  }

  // Not at `onEnd`: the list's own summary comes first.
  async onExit() {
    for (const test of this.suite?.allTests() ?? []) {
      if (test.outcome() !== 'flaky') continue
      const place = `${relative('.', test.location.file)}:${test.location.line}`
      console.log(`BUG  needed its second try: ${place} "${test.title}"`)
      const repeat = `${place} --retries=0 --repeat-each=20 --trace=retain-on-failure`
      console.log(`     Find the race with: npx playwright test ${repeat}`)
    }
  }
}

export default SecondTries
