import { command, runTogether } from './lib/steps'

const main = async () => {
  const passed = await runTogether([
    command('Types', 'npx tsc --noEmit'),
    command('Lint, formatting and import rules', 'npx biome check --error-on-warnings .'),
    command('React Compiler takes every component', 'npx tsx scripts/compiler.ts --changed'),
    command('Tests of changed files', 'npx jest --onlyChanged --passWithNoTests'),
  ])
  if (!passed) process.exitCode = 1
}

main()
