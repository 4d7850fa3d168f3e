const { withAppDelegate, withMainActivity } = require('expo/config-plugins')
const addLines = require('./addLines')

const delegate = /class AppDelegate\b.*\{\n/

const cover = `  private var covers: [UIView] = []

  // iOS takes its picture as soon as this has ended. A question to the client has a window of its own.
  public override func applicationDidEnterBackground(_ application: UIApplication) {
    super.applicationDidEnterBackground(application)
    let scenes = application.connectedScenes.compactMap { $0 as? UIWindowScene }
    for window in scenes.flatMap({ $0.windows }) {
      let cover = UIView(frame: window.bounds)
      cover.autoresizingMask = [.flexibleWidth, .flexibleHeight]
      cover.backgroundColor = .systemBackground
      window.addSubview(cover)
      covers.append(cover)
    }
  }

  // Not earlier: by now the app has drawn its own cover, also if it had no time for that as the client left.
  public override func applicationDidBecomeActive(_ application: UIApplication) {
    super.applicationDidBecomeActive(application)
    covers.forEach { $0.removeFromSuperview() }
    covers.removeAll()
  }

`

const creation = /^ *super\.onCreate\(.*\)\n/m

const noPicture = `    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.TIRAMISU) {
      setRecentsScreenshotEnabled(false)
    }
`

/**
 * The phone's list of open apps shows a picture of each, taken as the client leaves. The app draws a cover itself, but
 * that can come too late for the picture. So iOS gets a native cover, and Android takes no picture; before Android 13
 * it can't be told not to.
 */
module.exports = (config) =>
  withMainActivity(withAppDelegate(config, addLines(delegate, cover)), addLines(creation, noPicture))
