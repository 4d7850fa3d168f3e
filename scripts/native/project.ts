import { execFileSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Build } from './generateProjects'

/** A generated project, by paths from its own folder. */
export const openProject = (folder: string, build: Build) => {
  const read = (path: string) => readFileSync(join(folder, path), 'utf8')
  return {
    ...build,
    folder,
    read,
    has: (path: string) => existsSync(join(folder, path)),
    findFilesWith: (text: string) =>
      readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile())
        .map((entry) => join(entry.parentPath, entry.name))
        .filter((path) => readFileSync(path).includes(text)),
    /** Asks Expo what is linked, as CocoaPods does: its own modules, or React Native's. */
    autolink: (command: 'resolve' | 'react-native-config', platform: 'apple' | 'ios') =>
      JSON.parse(
        execFileSync(
          'node',
          [
            ...['--no-warnings', '--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking'],
            ...[command, '--json', '--platform', platform],
          ],
          { cwd: join(folder, '..'), encoding: 'utf8' },
        ),
      ),
  }
}

export type Project = ReturnType<typeof openProject>

/** What must hold of a project, by name; each throws when it doesn't. */
export type Checks = Record<string, (project: Project) => unknown>
