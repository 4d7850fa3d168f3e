import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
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
  expect(readFileSync(settings, 'utf8')).toBe(`<dir>/opt/fonts</dir><dir>${join(folder, 'fonts')}</dir>`)
})
