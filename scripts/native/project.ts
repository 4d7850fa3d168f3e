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
  }
}

export type Project = ReturnType<typeof openProject>

/** What must hold of a project, by name; each throws when it doesn't. */
export type Checks = Record<string, (project: Project) => unknown>
