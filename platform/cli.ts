/*
 * Reads the command line, starts the platform on the wanted port and prints where it answers. Bad
 * options or a bad port end with the help text and exit code 2, a failed start with exit code 1.
 */
import { parseArgs } from 'node:util'
import { startPlatform } from './server'

const HELP = `The local platform: everything the app can ask for, kept in memory.

  npx tsx platform/cli.ts [--port 4010] [--app-url http://localhost:8080]

  --port      where it listens; 0 takes any free port
  --app-url   where the app is served; links in mails lead there
  --help      this text

It is a tool for development and listens on this computer only. A phone on the cable
reaches it after: adb reverse tcp:4010 tcp:4010

Clients (password Password123): anna, ben, nina, milo, olive, tara, erin @example.com
Every start begins with the same data.

A rule spoils the next request to its path:

  curl http://localhost:4010/__control/rules -H 'Content-Type: application/json' \\
    -d '{ "path": "/portfolios/", "status": 500 }'

  "status"     refuses it; 0 breaks the connection
  "delay"      answers late, in milliseconds
  "carryOut"   true, with a status: does what was asked all the same, and only the answer is lost
  "method"     spoils only "POST", for example
  "times"      spoils that many requests

"curl -X DELETE" takes all rules back. platform/control/schemas.ts has every field.`

/**
 * Sets exitCode instead of calling process.exit, so the output can still be written before the
 * process ends. It returns undefined, which tells run that there are no options to go on with.
 */
const stopWith = (message: string) => {
  console.error(`${message}\n\n${HELP}`)
  process.exitCode = 2
}

const readOptions = () => {
  try {
    // parseArgs is strict by default: an unknown option, a missing value or a stray argument
    // throws, and the catch turns that into a message with the help.
    return parseArgs({
      options: {
        port: { type: 'string', default: '4010' },
        'app-url': { type: 'string' },
        help: { type: 'boolean', short: 'h' },
      },
    }).values
  } catch (error) {
    return stopWith((error as Error).message)
  }
}

const run = async () => {
  const options = readOptions()
  if (!options) return
  const { port: wanted, help, 'app-url': appUrl } = options
  if (help) return console.log(HELP)
  const port = Number(wanted)
  // The pattern is needed beside Number, which would take an empty text as 0 and 1e3 as 1000. 0
  // passes and means any free port.
  if (!/^\d+$/.test(wanted) || port > 65_535) return stopWith(`"${wanted}" is no port`)
  const { url } = await startPlatform({ port, ...(appUrl && { appUrl }) })
  console.log(`The platform answers at ${url} (this computer only). Ctrl+C stops it.`)
}

run().catch((error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? 'This port is taken. Choose another with --port.' : error)
  process.exitCode = 1
})
