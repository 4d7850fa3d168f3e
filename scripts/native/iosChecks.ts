import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { keys } from './generateProjects'
import type { Checks, Project } from './project'

const getTarget = ({ hasKeys }: Project) => (hasKeys ? 'Brimvale' : 'BrimvaleTest')

const readOfTarget = (project: Project, file: string) => project.read(`${getTarget(project)}/${file}`)

const readXcodeProject = (project: Project) => project.read(`${getTarget(project)}.xcodeproj/project.pbxproj`)

const readExpo = (name: string) => readFileSync(`node_modules/expo/ios/AppDelegates/${name}.swift`, 'utf8')

/** The texts and switches of a property list, by their keys. */
const toValues = (plist: string): Record<string, string | undefined> =>
  Object.fromEntries(
    [...plist.matchAll(/<key>(\w+)<\/key>\s*(?:<string>(.*?)<\/string>|<(true|false)\/>)/g)].map(
      ([, key, text, flag]) => [key, text ?? flag],
    ),
  )

export const iosChecks: Checks = {
  'Firebase comes as pods, in static frameworks, so that `pod install` passes': ({ read }) => {
    const [beforeTargets = ''] = read('Podfile').split(/^target /m)
    assert.match(beforeTargets, /^\$RNFirebaseDisableSPM = true$/m)
    assert.equal(JSON.parse(read('Podfile.properties.json'))['ios.useFrameworks'], 'static')
    assert.ok(
      readFileSync('node_modules/@react-native-firebase/app/firebase_spm.rb', 'utf8').includes(
        '$RNFirebaseDisableSPM == true',
      ),
      'Firebase no longer reads this switch',
    )
  },

  // A framework may not include React's headers. Expo sees to the pods that name React-Core; the others must be listed.
  'no library that builds on React is linked as a framework': ({ read, autolink }) => {
    const forced = JSON.parse(JSON.parse(read('Podfile.properties.json'))['ios.forceStaticLinking'])
    const linked: { platforms: { ios: { podspecPath: string } } }[] = Object.values(
      autolink('react-native-config', 'ios').dependencies,
    )
    const unknown = linked
      .map(({ platforms }) => platforms.ios.podspecPath)
      .filter((path) => !/React-Core|install_modules_dependencies/.test(readFileSync(path, 'utf8')))
    assert.deepEqual(
      unknown.map((path) => basename(path, '.podspec')),
      forced,
    )
  },

  // Started without its file, Firebase ends the app.
  'Firebase is started only with its file': (project) => {
    assert.equal(
      readOfTarget(project, 'AppDelegate.swift').includes('FirebaseApp.configure()'),
      project.hasFirebase,
    )
    assert.equal(
      readXcodeProject(project).includes('GoogleService-Info.plist in Resources'),
      project.hasFirebase,
    )
  },

  // Built with Xcode 27, an app without a scene of its own ends as it starts.
  'Expo starts the app in its scene': (project) => {
    assert.match(readOfTarget(project, 'Info.plist'), />EXExpoAppSceneDelegate</)
    const delegate = readOfTarget(project, 'AppDelegate.swift')
    assert.match(delegate, /^class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider \{$/m)
    assert.doesNotMatch(delegate, /startReactNative|UIWindow\(/)
  },

  // Expo sets the port only when it serves the code itself, and `npm run dev` does so already.
  'a debug build looks for its code where the command in docs/phones.md says': (project) => {
    assert.equal(toValues(readOfTarget(project, 'Info.plist')).RCTMetroPort, '$(RCT_METRO_PORT)')
    assert.match(readFileSync('docs/phones.md', 'utf8'), /RCT_METRO_PORT=(\d+) npx expo run:ios --port \1$/m)
  },

  'the stored state is kept out of backups before the app starts': (project) => {
    assert.match(
      readOfTarget(project, 'AppDelegate.swift'),
      /didFinishLaunchingWithOptions[^{]*\{[^}]*"SQLite"[^}]*isExcludedFromBackup = true/,
    )
    assert.ok(
      readFileSync('node_modules/expo-sqlite/ios/SQLiteModule.swift', 'utf8').includes(
        'documentDirectory?.appendingPathComponent("SQLite")',
      ),
      'The databases lie elsewhere now',
    )
  },

  'the list of open apps shows a cover instead of the app': (project) => {
    const delegate = readOfTarget(project, 'AppDelegate.swift')
    const base = readExpo('ExpoAppDelegate')
    for (const [event, act] of [
      ['applicationDidEnterBackground', 'window.addSubview(cover)'],
      ['applicationDidBecomeActive', '$0.removeFromSuperview()'],
    ] as const) {
      const method = `func ${event}(_ application: UIApplication) {`
      assert.ok(base.includes(`open ${method}`), `${event} can no longer be overridden`)
      assert.ok(readExpo('SceneEventForwarder').includes(`?.${event}(`), `No scene tells of ${event}`)
      // With one more from another plugin it would not compile.
      const [, after, ...others] = delegate.split(`override ${method}`)
      assert.deepEqual(others, [])
      const [body = ''] = after?.split('\n  }\n') ?? []
      for (const call of [`super.${event}(application)`, act])
        assert.ok(body.includes(call), `${event} lacks ${call}`)
    }
  },

  // iOS ends an app that asks without a reason, and the store refuses a library's stock text.
  'it gives its own reason for all that it asks for, and never asks for the microphone': (project) => {
    const reasons = Object.entries(toValues(readOfTarget(project, 'Info.plist'))).filter(([key]) =>
      key.endsWith('UsageDescription'),
    )
    assert.deepEqual(reasons.map(([key]) => key.replace(/^NS|UsageDescription$/g, '')).sort(), [
      'Camera',
      'FaceID',
      'PhotoLibrary',
      ...(project.hasKeys ? ['UserTracking'] : []),
    ])
    for (const [, reason = ''] of reasons) assert.match(reason, /Brimvale/)
  },

  'Xcode archives it for its team, with the number of this build': (project) => {
    const teams = readXcodeProject(project).match(/(?<=DEVELOPMENT_TEAM = )\w+/g)
    assert.deepEqual(teams, project.hasKeys ? [keys.APPLE_TEAM_ID, keys.APPLE_TEAM_ID] : null)
    const target = getTarget(project)
    assert.ok(project.has(`${target}.xcodeproj/xcshareddata/xcschemes/${target}.xcscheme`))
    const { CFBundleVersion } = toValues(readOfTarget(project, 'Info.plist'))
    assert.equal(CFBundleVersion, project.hasKeys ? keys.BUILD_NUMBER : '1')
  },

  'pushes, its own links, and its web site with the links and passwords there reach it': (project) => {
    const [scheme, host] = project.hasKeys ? ['brimvale', 'www'] : ['brimvale-development', 'staging']
    const entitlements = readOfTarget(project, `${getTarget(project)}.entitlements`)
    assert.match(entitlements, /<key>aps-environment</)
    for (const service of ['applinks', 'webcredentials'])
      assert.match(entitlements, new RegExp(`>${service}:${host}.brimvale.example<`))
    assert.match(
      readOfTarget(project, 'Info.plist'),
      new RegExp(`URLSchemes</key>\\s*<array>\\s*<string>${scheme}<`),
    )
  },

  'AppsFlyer hears of both kinds of link': (project) => {
    const delegate = readOfTarget(project, 'AppDelegate.swift')
    for (const [call, method, event] of [
      ['handleOpen', 'open url: URL', 'open: url'],
      ['continue', 'continue userActivity: NSUserActivity', 'continue: userActivity'],
    ] as const) {
      const [body] = delegate.split(method)[1]?.split('\n  }\n') ?? []
      assert.equal(body?.includes(`AppsFlyerAttribution.shared().${call}(`), project.hasKeys)
      // A link reaches the app's scene, which hands it on.
      assert.ok(
        readExpo('SceneEventForwarder').includes(`delegate?.application(application, ${event},`),
        `No scene hands on "${event}"`,
      )
    }
    const header = readOfTarget(project, `${getTarget(project)}-Bridging-Header.h`)
    assert.equal(header.includes('RNAppsFlyer.h'), project.hasKeys)
  },

  'Facebook has its keys, and waits until the app starts it': (project) => {
    const info = toValues(readOfTarget(project, 'Info.plist'))
    assert.deepEqual(
      [info.FacebookAppID, info.FacebookClientToken, info.FacebookAutoInitEnabled],
      project.hasKeys
        ? [keys.FACEBOOK_APP_ID, keys.FACEBOOK_CLIENT_TOKEN, 'false']
        : [undefined, undefined, undefined],
    )
    // Its adapter for Expo starts it at every launch, whatever the keys say.
    const modules: { packageName: string }[] = project.autolink('resolve', 'apple').modules
    const names = modules.map(({ packageName }) => packageName)
    assert.ok(names.includes('expo-notifications') && !names.includes('react-native-fbsdk-next'))
    assert.ok(project.autolink('react-native-config', 'ios').dependencies['react-native-fbsdk-next'])
  },

  // The store asks for both, and refuses an app that asks to track but says that it doesn't.
  'it tells Apple of the tracking that it asks for, and of its encryption': (project) => {
    assert.equal(toValues(readOfTarget(project, 'Info.plist')).ITSAppUsesNonExemptEncryption, 'false')
    const manifest = `${getTarget(project)}/PrivacyInfo.xcprivacy`
    assert.equal(project.has(manifest), project.hasKeys)
    assert.equal(
      readXcodeProject(project).match(/PrivacyInfo.xcprivacy in Resources \*\/ = /g)?.length,
      project.hasKeys ? 1 : undefined,
    )
    if (!project.hasKeys) return
    assert.equal(toValues(project.read(manifest)).NSPrivacyTracking, 'true')
    assert.match(project.read(manifest), /NSPrivacyTrackingDomains<\/key>\s*<array>\s*<string>/)
  },

  // Ready-made, they lack a picture library's privacy manifest and signature, and the reason to read the free disk space.
  'the modules that the store would refuse ready-made are compiled': ({ autolink }) => {
    const { configuration } = autolink('resolve', 'apple')
    assert.deepEqual(configuration.buildFromSource, ['ExpoFileSystem', 'ExpoImage', 'ExpoImageManipulator'])
  },

  'updates are on only with their address': (project) => {
    assert.equal(
      toValues(readOfTarget(project, 'Supporting/Expo.plist')).EXUpdatesEnabled,
      String(project.hasKeys),
    )
  },

  'source maps go to Sentry with its token, which stays out of the project': (project) => {
    assert.equal(readXcodeProject(project).includes('sentry-xcode'), project.hasToken)
    assert.deepEqual(project.findFilesWith(keys.SENTRY_AUTH_TOKEN), [])
  },
}
