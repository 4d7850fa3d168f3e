import { spawnSync } from 'node:child_process'
import { copyFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join, resolve } from 'node:path'

const biome = resolve('node_modules/@biomejs/biome/bin/biome')
const config = { plugins: ['./rooms.grit'], linter: { rules: { preset: 'none' } } }

const imports: [path: string, from: string, message?: string][] = [
  ['src/store/plans/reducers.ts', '../../api', "Between rooms import the index: '@/store'."],
  ['src/store/plans/selectors.ts', '../orders'],
  ['src/store/reducers.ts', '@/ui', expect.stringMatching(/^That room lies below this one/)],
  ['src/store/selectors.ts', '@/api'],
  ['src/ui/Button.ts', '@/fields/Field'],
]

interface Diagnostic {
  message: string
  location: { path: string }
}

// Windows names files with "\". Elsewhere that is a letter like any other, and the linter reads the same name.
test.each(['/', '\\'])('the linter knows the rooms in a path with "%s"', (separator) => {
  const folder = mkdtempSync(join(tmpdir(), 'rooms-'))
  copyFileSync('rooms.grit', join(folder, 'rooms.grit'))
  writeFileSync(join(folder, 'biome.json'), JSON.stringify(config))
  for (const [path, from] of imports) {
    const file = join(folder, path.replaceAll('/', separator))
    mkdirSync(dirname(file), { recursive: true })
    writeFileSync(file, `import { it } from '${from}'`)
  }
  const { stdout } = spawnSync(process.execPath, [biome, 'lint', '--reporter=json'], { cwd: folder })
  rmSync(folder, { recursive: true })
  const { diagnostics }: { diagnostics: Diagnostic[] } = JSON.parse(stdout.toString())
  const getMessage = (path: string) =>
    diagnostics.find(({ location }) => location.path.replaceAll('\\', '/').endsWith(path))?.message
  expect(imports.map(([path]) => getMessage(path))).toEqual(imports.map(([, , message]) => message))
})
