const { withAppDelegate } = require('expo/config-plugins')
const addLines = require('./addLines')

const launch = /didFinishLaunchingWithOptions[^{]*\{\n/

const exclusion = `    if let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first {
      var databases = documents.appendingPathComponent("SQLite", isDirectory: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? FileManager.default.createDirectory(at: databases, withIntermediateDirectories: true)
      try? databases.setResourceValues(values)
    }

`

/**
 * expo-sqlite keeps the stored state among the documents, which iOS copies into backups, and no package here can
 * mark a folder. So the app does it at each launch; the mark holds for all that the folder gets later.
 */
module.exports = (config) => withAppDelegate(config, addLines(launch, exclusion))
