const { relative } = require('node:path')

/** Ends a run by naming the journeys that passed only at their second try. */
module.exports = class SecondTries {
  onRunComplete(_, { testResults: files }) {
    for (const { testFilePath, testResults } of files)
      for (const { status, invocations, title } of testResults)
        if (status === 'passed' && invocations > 1)
          console.log(`BUG  needed its second try: ${relative('.', testFilePath)} "${title}"`)
  }
}
