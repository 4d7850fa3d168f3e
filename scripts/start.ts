import { startPlatform } from '../platform/server'
import { buildForBrowsers } from './lib/build'
import { appPort, giveUp, platformPort } from './lib/ports'
import { serveApp } from './lib/serve'

const main = async () => {
  console.log('Building the app (half a minute; at once when nothing has changed) ...')
  const { code, output, folder } = await buildForBrowsers()
  if (code !== 0) {
    console.error(output)
    console.error('The build failed. Repeat with: npm start')
    process.exitCode = code
    return
  }
  const platform = await startPlatform({ port: platformPort, appUrl: `http://localhost:${appPort}` })
  const app = await serveApp({ folder, port: appPort, platform: platform.url })
  console.log(`
  The app        ${app.url}
  The platform   ${platform.url}
  Sign in as     anna@example.com with Password123

  Stop with Ctrl+C.`)
}

main().catch(giveUp)
