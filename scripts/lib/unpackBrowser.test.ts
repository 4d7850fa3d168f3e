import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { findFonts } from './unpackBrowser'

test('the browser finds its fonts in whatever folder it is unpacked', () => {
  const folder = mkdtempSync(join(tmpdir(), 'browser-'))
  const settings = join(folder, 'fonts', 'fonts.conf')
  mkdirSync(join(folder, 'fonts'))
  writeFileSync(settings, '<dir>/opt/fonts</dir><dir>/tmp/fonts</dir>')
  findFonts(folder)
  findFonts(folder)
  const found = readFileSync(settings, 'utf8')
  rmSync(folder, { recursive: true })
  expect(found).toBe(`<dir>/opt/fonts</dir><dir>${join(folder, 'fonts')}</dir>`)
})
