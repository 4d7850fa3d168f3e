/*
 * Prints what generating the Android project reported and exits with its code.
 */
import { generateAndroidProject } from './lib/androidProject'

generateAndroidProject().then(({ code, output }) => {
  console.log(output)
  process.exit(code)
})
