// Lists the components and hooks that React Compiler skips: they would draw again with every parent.
import { execFileSync } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { transformSync } from '@babel/core'

interface CompilerEvent {
  kind: string
  fnLoc?: { start?: { line: number } } | null
  detail?: { reason?: string; options?: { reason?: string } }
}

const all = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name)
    if (entry.isDirectory()) return all(path)
    return /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path) ? [path] : []
  })

const changed = () =>
  execFileSync('git', ['status', '--porcelain', '--untracked-files=all', 'src'], { encoding: 'utf8' })
    .split('\n')
    .filter((line) => line && !line.startsWith('D') && !line.startsWith(' D'))
    .map((line) => line.slice(3).split(' -> ').pop() ?? '')
    .filter((path) => /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path))

const skippedIn = (filename: string) => {
  const source = readFileSync(filename, 'utf8')
  if (!/from 'react|use[A-Z]|<[A-Z]/.test(source)) return []
  const skipped: string[] = []
  const logger = {
    logEvent: (_: string | null, { kind, fnLoc, detail }: CompilerEvent) => {
      if (kind !== 'CompileError' && kind !== 'CompileSkip' && kind !== 'PipelineError') return
      const reason = detail?.reason ?? detail?.options?.reason ?? kind
      skipped.push(`${filename}:${fnLoc?.start?.line ?? 1}  ${reason}`)
    },
  }
  transformSync(source, {
    filename,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', ...(filename.endsWith('x') ? (['jsx'] as const) : [])] },
    plugins: [['babel-plugin-react-compiler', { logger, panicThreshold: 'none' }]],
  })
  return skipped
}

const files = process.argv.includes('--changed') ? changed() : all('src')
const skipped = files.flatMap(skippedIn)
for (const line of skipped) console.log(line)
console.log(skipped.length ? `\n${skipped.length} skipped` : `none skipped in ${files.length} files`)
if (skipped.length) process.exitCode = 1
