const fs = require('node:fs')
const path = require('node:path')
const resolveWorklets = require('react-native-worklets/jest/resolver.js')

const device = path.join(__dirname, 'src', 'device') + path.sep

/**
 * Tests run on the browser twins of device/: `device/push` gives push.web.ts. A request that names the
 * extension (`require('./push.ts')`) gets the phone's own module.
 */
module.exports = (request, options) => {
  const file = resolveWorklets(request, options)
  if (!file.startsWith(device) || path.extname(request).startsWith('.ts')) return file
  const twin = file.replace(/(?<!\.web)(\.tsx?)$/, '.web$1')
  return fs.existsSync(twin) ? twin : file
}
