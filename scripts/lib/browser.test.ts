import { delimiter } from 'node:path'
import { browserPath } from './browser'

let mockFiles: string[] = []

// This computer joins paths its own way.
jest.mock('node:fs', () => ({
  existsSync: (path: string) => mockFiles.includes(path.replaceAll('\\', '/')),
}))
jest.mock('node:child_process', () => ({
  spawnSync: (path: string) => ({ status: mockFiles.includes(`${path} of another user`) ? null : 0 }),
}))
jest.mock('@playwright/test', () => ({ chromium: { executablePath: () => '/playwright/chromium' } }))
jest.mock('./unpackBrowser', () => ({ unpackBrowser: async () => '/tmp/chromium' }))

const noBrowser = expect.stringContaining('install Chrome')

const macChrome = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'
const macEdge = '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge'
const windowsChrome = 'C:/Users/Jo Ü/AppData/Local/Google/Chrome/Application/chrome.exe'
const windowsEdge = 'C:/Program Files (x86)/Microsoft/Edge/Application/msedge.exe'

test.each([
  ['linux x64', ['/usr/bin/google-chrome'], '/tmp/chromium'],
  ['linux x64', ['/tmp/chromium of another user', '/usr/bin/google-chrome'], '/usr/bin/google-chrome'],
  ['linux x64', ['/tmp/chromium of another user'], expect.stringContaining('Delete it')],
  ['linux arm64', ['/opt/own/chromium'], '/opt/own/chromium'],
  ['linux arm64', [], noBrowser],
  ['darwin arm64', [macEdge, macChrome], macChrome],
  ['darwin x64', [macEdge, '/playwright/chromium'], macEdge],
  ['darwin arm64', ['/playwright/chromium'], '/playwright/chromium'],
  ['darwin x64', [], noBrowser],
  ['win32 x64', [windowsEdge, windowsChrome], windowsChrome],
  ['win32 arm64', [windowsEdge], windowsEdge],
  ['win32 x64', [], noBrowser],
])('the browser on %s with %j', async (system, present, expected) => {
  const [platform, arch] = system.split(' ')
  mockFiles = present
  jest.replaceProperty(process, 'env', {
    NODE_ENV: 'test',
    PATH: ['/opt/own', '/usr/bin'].join(delimiter),
    ProgramFiles: 'C:\\Program Files',
    'ProgramFiles(x86)': 'C:\\Program Files (x86)',
    LOCALAPPDATA: 'C:\\Users\\Jo Ü\\AppData\\Local',
  })
  Object.defineProperties(process, { platform: { value: platform }, arch: { value: arch } })
  const outcome = await browserPath().catch((error: Error) => error.message)
  expect(outcome.replaceAll('\\', '/')).toEqual(expected)
})
