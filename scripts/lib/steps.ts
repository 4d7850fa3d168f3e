import { run, seconds } from './command'

export interface Step {
  name: string
  /** The command that repeats only this step. */
  repeat: string
  act: () => Promise<{ code: number; output: string }>
}

/** `env` holds what the command needs beside the environment that there is. */
export const command = (name: string, line: string, env: Record<string, string> = {}): Step => ({
  name,
  repeat: [...Object.entries(env).map(([key, value]) => `${key}=${value}`), line].join(' '),
  act: () => run(line.split(' '), { env }),
})

/**
 * Runs steps side by side, those of a list one after the other. It says what it does, and shows a step's output only when
 * that has failed. Set `process.exitCode` afterwards: `process.exit` drops what a pipe hasn't taken yet, and the failures
 * stand at the end.
 */
export const runTogether = async (steps: (Step | Step[])[], { showOutputOf = [] as string[] } = {}) => {
  const hasPassed = async (step: Step) => {
    const start = Date.now()
    console.log(`  ...  ${step.name}`)
    const { code, output } = await step.act()
    if (code === 0) {
      console.log(`  ok   ${step.name}, ${seconds(start)}`)
      if (showOutputOf.includes(step.name)) console.log(output)
      return true
    }
    console.log(`\n${output}\nFAILED  ${step.name}\nRepeat with: ${step.repeat}\n`)
    return false
  }
  const outcomes = await Promise.all(
    steps.map(async (each) => {
      const passed: boolean[] = []
      for (const step of [each].flat()) passed.push(await hasPassed(step))
      return passed
    }),
  )
  return outcomes.flat().every(Boolean)
}
