import { spawn } from 'node:child_process'
import { startPlatform } from '../platform/server'
import { appPort, giveUp, platformPort } from './lib/ports'

const main = async () => {
  const platform = await startPlatform({ port: platformPort, appUrl: `http://localhost:${appPort}` })
  console.log(`
  The platform   ${platform.url}
  Sign in as     anna@example.com with Password123
  A phone on the cable reaches both after:
    adb reverse tcp:${platformPort} tcp:${platformPort}
    adb reverse tcp:${appPort} tcp:${appPort}
`)
  const expo = spawn('npx', ['expo', 'start', '--port', String(appPort), ...process.argv.slice(2)], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, APP_ENV: 'test', EXPO_NO_TELEMETRY: '1', PLATFORM_URL: platform.url },
  })
  expo.on('exit', (code) => {
    process.exitCode = code ?? 0
    platform.stop()
  })
}

main().catch(giveUp)
