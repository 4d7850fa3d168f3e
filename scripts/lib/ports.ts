import { existsSync } from 'node:fs'

if (existsSync('.env')) process.loadEnvFile('.env')

/** Where the app and the local platform are served. */
export const appPort = Number(process.env.APP_PORT || 8080)
export const platformPort = Number(process.env.PLATFORM_PORT || 4010)
