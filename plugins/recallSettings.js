const { readFileSync } = require('node:fs')
const { join } = require('node:path')

// What Gradle and Xcode run to put the settings, the runtime version and the code into the app.
const builds = /(getAppConfig\.js|createUpdatesResources\.js|export:embed)$/

/**
 * A native build evaluates app.config.ts again, maybe from another shell: it gets the settings that `withNotedSettings`
 * has noted in its project.
 */
module.exports = () => {
  if (!process.argv.some((argument) => builds.test(argument))) return
  const project = join(__dirname, '..', process.env.PODS_ROOT ? 'ios' : 'android')
  Object.assign(process.env, JSON.parse(readFileSync(join(project, 'settings.json'), 'utf8')))
}
