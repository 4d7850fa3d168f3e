import { relative } from 'node:path'
import type { Launch } from './app'
import { launch } from './app'
import { findAll, until } from './screen'

/** Files that are no part of the app, but only run it here. */
const tools = /^(phone\/|app\.config)|jest|\/mocks\/|react-test-renderer/

const listEvaluated = () =>
  Object.keys(require.cache)
    .map((file) => relative(process.cwd(), file).replaceAll('\\', '/'))
    .filter((file) => /\.([cm]?js|jsx|tsx?|json)$/.test(file) && !tools.test(file))

/** Starts the app, and gives the files that were evaluated when it first drew that view. */
export const launchUntil = async (name: string, options?: Launch) => {
  let files: string[] | undefined
  const onDrawn = () => {
    if (!files && findAll(name).length) files = listEvaluated()
  }
  await launch({ ...options, onDrawn })
  return (await until(`"${name}"`, () => files))!
}
