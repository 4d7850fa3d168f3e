import { browserPath } from './browser'

/** Finds (or unpacks) the browser once, before the workers start. */
const setup = async () => {
  process.env.CHROMIUM_PATH = await browserPath()
}

export default setup
