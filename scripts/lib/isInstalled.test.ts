import { isInstalled } from './isInstalled.mjs'

const forLinux = { version: '2.0.0', optional: true, os: ['linux'], cpu: ['x64'] }

const wanted = {
  '': {},
  tool: { version: '2.0.0' },
  'tool-mac': { ...forLinux, os: ['darwin'], cpu: ['arm64'] },
  'tool-linux': { ...forLinux, libc: ['glibc'] },
  'tool-linux-arm': { ...forLinux, cpu: ['arm64'] },
  'tool-linux-musl': { ...forLinux, libc: ['musl'] },
  'not-for-windows': { ...forLinux, os: ['!win32'], cpu: ['any'] },
}
const linux = { os: 'linux', cpu: 'x64', libc: 'glibc' }

test.each([
  [linux, ['tool', 'tool-linux', 'not-for-windows'], true],
  // Whoever leaves out what is optional installs once, too.
  [linux, ['tool'], true],
  [linux, ['tool-linux'], false],
  [linux, ['tool', 'tool-mac'], false],
  [linux, ['tool', 'tool-linux-arm'], false],
  [linux, ['tool', 'tool-linux-musl'], false],
  [{ ...linux, os: 'darwin', cpu: 'arm64' }, ['tool', 'tool-mac', 'not-for-windows'], true],
  [{ ...linux, os: 'win32' }, ['tool', 'not-for-windows'], false],
])('on %j, %j are all that is needed: %s', (here, names, isEnough) => {
  const present = Object.fromEntries(names.map((name) => [name, { version: '2.0.0' }]))
  expect(isInstalled(wanted, present, here)).toBe(isEnough)
})

test('an older version must go', () => {
  expect(isInstalled(wanted, { tool: { version: '1.0.0' } }, linux)).toBe(false)
})
