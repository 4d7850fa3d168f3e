import { mkdtempSync, rmSync } from 'node:fs'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'esbuild'

/**
 * Loads a module of the app in plain Node, compiled as for release and with the browser twins, and gives what it
 * exports. Nothing is drawn there.
 */
export const loadForNode = async <Exports>(file: string): Promise<Exports> => {
  const folder = mkdtempSync(join(tmpdir(), 'brimvale-'))
  const outfile = join(folder, 'bundle.cjs')
  try {
    await build({
      entryPoints: [file],
      outfile,
      bundle: true,
      platform: 'node',
      logLevel: 'error',
      resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
      mainFields: ['module', 'main'],
      alias: { 'react-native': 'react-native-web' },
      define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"', 'process.env.EXPO_OS': '"web"' },
      loader: { '.js': 'jsx', '.png': 'dataurl', '.ttf': 'dataurl' },
    })
    return createRequire(__filename)(outfile)
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
