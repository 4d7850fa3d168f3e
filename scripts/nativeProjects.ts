import { mkdtempSync, realpathSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { androidChecks } from './native/androidChecks'
import { buildChecks } from './native/buildChecks'
import type { Build } from './native/generateProjects'
import { generateProjects } from './native/generateProjects'
import { iosChecks } from './native/iosChecks'
import { openProject } from './native/project'

// Nothing here can compile the native projects. So they are generated and read for what would stop a build, end
// the app on a phone or give away what it keeps.

const builds: Build[] = [
  { name: 'for tests, without any key', hasKeys: false, hasToken: false, hasFirebase: false },
  {
    name: "with all keys, but without Sentry's token and Firebase's files",
    hasKeys: true,
    hasToken: false,
    hasFirebase: false,
  },
  { name: 'with all keys and files', hasKeys: true, hasToken: true, hasFirebase: true },
]

// Expo makes no iOS project on Windows.
const checksByPhone = { android: androidChecks, ...(process.platform === 'win32' ? {} : { ios: iosChecks }) }

const findFaults = async (folder: string, build: Build) => {
  const { code, output } = await generateProjects(folder, build)
  // A plugin that doesn't find its place in a file only warns, as does one that finds its own file there already.
  if (code !== 0 || /» (android|ios):(?!.*Skipped adding duplicate file)/.test(output))
    return [`The projects ${build.name} are generated\n${output}`]
  const faults: string[] = []
  for (const [phone, checks] of Object.entries(checksByPhone))
    for (const [name, check] of Object.entries({ ...checks, ...buildChecks }))
      try {
        await check(openProject(join(folder, phone), build))
      } catch (error) {
        faults.push(`${phone}, ${build.name}: ${name}\n${error instanceof Error ? error.message : error}`)
      }
  return faults
}

const main = async () => {
  for (const build of builds) {
    // A Mac's temporary folder lies behind a link, and what Expo makes of a project depends on the way to it.
    const folder = mkdtempSync(join(realpathSync.native(tmpdir()), 'native-'))
    const faults = await findFaults(folder, build).finally(() =>
      rmSync(folder, { recursive: true, force: true }),
    )
    for (const fault of faults) console.log(`NOT TRUE  ${fault}\n`)
    if (faults.length) process.exitCode = 1
    else console.log(`ok  ${Object.keys(checksByPhone).join(' and ')}, ${build.name}`)
  }
}

main()
