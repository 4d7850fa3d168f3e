import { relative } from 'node:path'
import type { FullResult, Reporter, TestCase, TestResult } from '@playwright/test/reporter'
import { elsewhere } from './lookAsPhone'

/** More wouldn't be read. */
const mostLines = 20

/** Fails a run in which something would stand elsewhere on a phone, and names that once, however often it was seen. */
class Elsewhere implements Reporter {
  private readonly found = new Map<string, string>()

  onTestEnd({ location, title }: TestCase, { annotations }: TestResult) {
    for (const { type, description = '' } of annotations) {
      const key = description.replace(/\d+/g, '')
      if (type !== elsewhere || this.found.has(key)) continue
      const journey = `${relative('.', location.file)}:${location.line} "${title}"`
      this.found.set(key, `  ${description}\n    seen in ${journey}`)
    }
  }

  async onEnd({ status }: FullResult) {
    return { status: this.found.size > 0 ? ('failed' as const) : status }
  }

  // Not at `onEnd`: the list's own summary comes first.
  async onExit() {
    if (this.found.size === 0) return
    const lines = [...this.found.values()]
    console.log('\nFAILED  A phone puts these elsewhere than a browser does:\n')
    console.log(lines.slice(0, mostLines).join('\n'))
    if (lines.length > mostLines) console.log(`  and ${lines.length - mostLines} more`)
    console.log(`
A phone's layout engine differs in three ways. What grows ("flexGrow", a "Card", a "Button" with "block") takes all
the room when its parent doesn't stretch it ("alignItems: 'center'"): centre it by "marginHorizontal: 'auto'", or put it
into a row. "100%" of an absolute view is its parent without the padding: put it into an absolute view of its own. And a
text keeps its width, whatever stands beside it: let it shrink by "flexShrink: 1".`)
  }
}

export default Elsewhere
