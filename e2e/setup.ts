import { browserPath } from '../scripts/lib/browser'
import { buildForBrowsers } from '../scripts/lib/build'

/** Builds the app if it has changed, and finds (or unpacks) the browser: once, before the workers start. */
const setup = async () => {
  const { code, output } = await buildForBrowsers()
  if (code !== 0) throw new Error(`The build failed.\n${output}`)
  process.env.CHROMIUM_PATH = await browserPath()
}

export default setup
