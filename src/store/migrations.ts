import { crash } from '@/device'
import type { RootState } from './types'

/** The slices that share one schema; `app`, `auth`, `portfolio` and `securities` stand outside it. */
export type StoredRoot = Partial<Omit<RootState, 'app' | 'auth' | 'portfolio' | 'securities'>>

export const schemaVersion = 4

/** Target version -> what turns a state of the version before into it. */
export const migrations: Record<number, (root: StoredRoot) => StoredRoot> = {
  4: (root) => root,
}

/** A state without a version is older than every migration; one of a newer app is taken as it is. */
export const migrate = (root: StoredRoot, version = 0) =>
  Object.keys(migrations)
    .map(Number)
    .filter((target) => target > version && target <= schemaVersion)
    .sort((a, b) => a - b)
    .reduce((migrated, target) => {
      crash.addBreadcrumb({ category: 'store', message: `Migration to version ${target}` })
      return migrations[target]?.(migrated) ?? migrated
    }, root)
