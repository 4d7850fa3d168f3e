import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** The package looks for its fonts in /tmp. Elsewhere every text in them would be missing. */
export const findFonts = (folder: string) => {
  const file = join(folder, 'fonts', 'fonts.conf')
  if (!existsSync(file)) return
  const settings = readFileSync(file, 'utf8')
  const own = settings.replace('<dir>/tmp/fonts</dir>', `<dir>${join(folder, 'fonts')}</dir>`)
  if (own !== settings) writeFileSync(file, own)
}

/** Unpacks the browser that a package ships for Linux on x64 into the temporary folder, if it isn't there yet. */
export const unpackBrowser = async () => {
  // Only under this name does the package unpack the system libraries that a bare computer lacks.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x'
  const { default: chromium } = await import('@sparticuz/chromium')
  const path = await chromium.executablePath()
  findFonts(tmpdir())
  return path
}
