import { existsSync } from 'node:fs'

if (existsSync('.env')) process.loadEnvFile('.env')

/** Where the app and the local platform are served. */
export const appPort = Number(process.env.APP_PORT || 8080)
export const platformPort = Number(process.env.PLATFORM_PORT || 4010)

/** Ends a command that couldn't serve them, and says what to do. */
export const giveUp = (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `${error.message}\nAnother program uses that port. Choose others with APP_PORT and PLATFORM_PORT.`
      : error,
  )
  // One of the two may be serving already, and would go on. Not before a pipe has taken the message.
  process.stderr.write('', () => process.exit(1))
}
