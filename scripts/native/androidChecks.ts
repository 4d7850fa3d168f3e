import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { AndroidConfig } from 'expo/config-plugins'
import { keys } from './generateProjects'
import type { Checks, Project } from './project'

const { Manifest, Paths } = AndroidConfig

const readManifest = ({ folder }: Project) =>
  Manifest.readAndroidManifestAsync(join(folder, 'app/src/main/AndroidManifest.xml'))

const readMainActivity = async ({ folder }: Project) =>
  (await Paths.getMainActivityAsync(join(folder, '..'))).contents

const readMainApplication = async ({ folder }: Project) =>
  (await Paths.getMainApplicationAsync(join(folder, '..'))).contents

const readApplication = async (project: Project) =>
  Manifest.getMainApplicationOrThrow(await readManifest(project))

const readMetaData = async (project: Project, name: string) =>
  Manifest.getMainApplicationMetaDataValue(await readManifest(project), name)

/** The permissions that the app asks for, and those that it takes out of its libraries' manifests. */
const readPermissions = async (project: Project) => {
  const all = (await readManifest(project)).manifest['uses-permission'] ?? []
  const getNames = (isRemoved: boolean) =>
    all
      .filter(({ $ }) => ($['tools:node'] === 'remove') === isRemoved)
      .map(({ $ }) => $['android:name'].split('.').pop())
      .sort()
  return { asked: getNames(false), removed: getNames(true) }
}

/** Methods of libraries that our lines in the main activity and application call: nothing here compiles those lines. */
const called = {
  'react-native/ReactAndroid/src/main/java/com/facebook/react/ReactActivity.java':
    'public @Nullable ReactDelegate getReactDelegate()',
  'expo-notifications/android/src/main/java/expo/modules/notifications/service/delegates/ExpoNotificationLifecycleListener.kt':
    'override fun onNewIntent(intent: Intent): Boolean',
  'react-native/ReactAndroid/src/main/java/com/facebook/react/modules/network/NetworkingModule.kt':
    'public fun setCustomClientBuilder(',
  'react-native/ReactAndroid/src/main/java/com/facebook/react/modules/network/CustomClientBuilder.kt':
    'public fun apply(builder: OkHttpClient.Builder)',
  'react-native/ReactAndroid/src/main/java/com/facebook/react/ReactHost.kt':
    'public fun addBeforeDestroyListener(onBeforeDestroy: () -> Unit)',
  // Only this tells an app that has failed from one that is being reloaded.
  'react-native/ReactAndroid/src/main/java/com/facebook/react/runtime/ReactHostImpl.kt':
    'reactLifecycleStateManager.moveToOnHostDestroy(reactContext)',
}

const assertOnce = (contents: string, places: RegExp[]) => {
  for (const place of places)
    assert.equal(contents.match(place)?.length, 1, `${place} is not once in\n${contents}`)
}

const backupRules = ['android:dataExtractionRules', 'android:fullBackupContent']

export const androidChecks: Checks = {
  "our backup rules replace those of AppsFlyer's library, so that the manifests merge": async (project) => {
    const { $ } = await readApplication(project)
    const replaced = $['tools:replace']?.split(',').map((name) => name.trim())
    for (const name of backupRules) assert.ok(replaced?.includes(name), `tools:replace lacks ${name}`)
    assert.ok((await readManifest(project)).manifest.$['xmlns:tools'], 'The prefix "tools" is not declared')
  },

  'secrets and stored state stay out of backups': async (project) => {
    const { $ } = await readApplication(project)
    for (const name of backupRules) {
      const resource = $[name]?.replace('@', '')
      const rules = readFileSync(
        `node_modules/expo-secure-store/android/src/main/res/${resource}.xml`,
        'utf8',
      )
      // Only what is included is saved: the database of the stored state is no shared preference.
      const included = rules.match(/(?<=<include domain=")\w+/g)
      assert.deepEqual([...new Set(included)], ['sharedpref'])
      assert.equal(rules.match(/<exclude domain="sharedpref" path="SecureStore"/g)?.length, included?.length)
    }
  },

  'from Android 13 on, the list of open apps shows no picture of the app': async (project) => {
    assert.match(
      await readMainActivity(project),
      /super\.onCreate\(.*\bif \(\S+SDK_INT >= \S+TIRAMISU\) \{\s+setRecentsScreenshotEnabled\(false\)/s,
    )
  },

  "it asks for the camera, and never for the microphone or the phone's files": async (project) => {
    const tracking = project.hasKeys ? ['AD_ID'] : []
    assert.deepEqual(await readPermissions(project), {
      asked: [...tracking, 'CAMERA', 'INTERNET', 'USE_BIOMETRIC', 'USE_FINGERPRINT', 'VIBRATE'],
      removed: ['READ_EXTERNAL_STORAGE', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'WRITE_EXTERNAL_STORAGE'],
    })
  },

  'only a debug build and those for tests talk plain HTTP, as the local platform does': async (project) => {
    const { $ } = await readApplication(project)
    assert.equal($['android:usesCleartextTraffic'], project.hasKeys ? undefined : 'true')
    assert.match(project.read('app/src/debug/AndroidManifest.xml'), /android:usesCleartextTraffic="true"/)
  },

  // Only a release analyses each library once more, and runs out of the template's 2 GB and 512 MB.
  'Gradle has the memory that a release takes': ({ read }) => {
    const options = read('gradle.properties').match(/(?<=^org\.gradle\.jvmargs=).*/gm)
    assert.deepEqual(options, ['-Xmx4096m -XX:MaxMetaspaceSize=1024m'])
  },

  'a release waits for a key of its own; other builds have the one that everybody has': ({
    read,
    hasKeys,
  }) => {
    const [, release = ''] = read('app/build.gradle').match(/^ +release \{([^}]+)/m) ?? []
    assert.match(release, /minifyEnabled/)
    assert.equal(release.includes('signingConfigs.debug'), !hasKeys)
  },

  'its own links and those of its web site open it': async (project) => {
    const filters = Manifest.getMainActivityOrThrow(await readManifest(project))['intent-filter'] ?? []
    const links = filters
      .flatMap(({ data = [] }) => data)
      .map(({ $ }) => `${$['android:scheme']}://${$['android:host'] ?? ''}${$['android:pathPattern'] ?? ''}`)
    const wanted = project.hasKeys
      ? ['brimvale://', 'https://www.brimvale.example/dashboard/portfolio/.*/']
      : ['brimvale-development://', 'https://staging.brimvale.example/dashboard/portfolio/.*/']
    for (const link of wanted) assert.ok(links.includes(link), `${link} is not among ${links.join(' ')}`)
  },

  'each link and push is followed once, also when Android has ended the app': async (project) => {
    assertOnce(await readMainActivity(project), [
      /^import android\.content\.Intent$/gm,
      /^import expo\.modules\.notifications\.service\.delegates\.ExpoNotificationLifecycleListener$/gm,
      /savedInstanceState != null \|\| .*FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY/g,
      /setIntent\(Intent\(Intent\.ACTION_MAIN\)\)\s*\}[^}]*super\.onCreate\(/g,
      /override fun onNewIntent\(intent: Intent\) \{[^}]*super\.onNewIntent\(intent\)[^}]*setIntent\(intent\)/g,
    ])
  },

  'no change leaves the phone twice, and a connection that has fallen silent is given up': async (
    project,
  ) => {
    assertOnce(await readMainApplication(project), [
      /^import com\.facebook\.react\.modules\.network\.NetworkingModule$/gm,
      /loadReactNative\(this\)\s+NetworkingModule\.setCustomClientBuilder \{ it\.addInterceptor\(EachChangeOnce\(\)\) \}/g,
      /^private class SentOnce\(.*\{\s+override fun isOneShot\(\) = true$/gm,
      /^private class EachChangeOnce : Interceptor \{[^}]*\.withReadTimeout\([^}]*\bSentOnce\(body\)/gm,
    ])
  },

  'an app that fails ends, and none fails because a picture cannot be cropped': async (project) => {
    assertOnce(await readMainApplication(project), [
      /^import android\.os\.Process$/gm,
      /^import com\.facebook\.react\.common\.LifecycleState$/gm,
      /getDefaultReactHost\(.*?\n {4}\)\.also \{ host ->\s+host\.addBeforeDestroyListener \{.*?Process\.killProcess\(/gs,
    ])
    assertOnce(await readMainActivity(project), [
      /override fun onActivityResult\(.*?if \(resultCode == 204\) RESULT_CANCELED else resultCode, data\)/gs,
    ])
  },

  'the methods that our Kotlin calls are there': () => {
    for (const [file, text] of Object.entries(called))
      assert.ok(readFileSync(`node_modules/${file}`, 'utf8').includes(text), `${file} lacks: ${text}`)
  },

  "Gradle reads Firebase's file only when it is there": ({ read, has, hasFirebase }) => {
    assert.equal(has('app/google-services.json'), hasFirebase)
    assert.equal(read('app/build.gradle').includes('com.google.gms.google-services'), hasFirebase)
  },

  // Its library is linked in every build. Android gives a push to one service only, and would prefer that one.
  "Customer.io's push service is left out, so that the app's own gets every push": async (project) => {
    const services = (await readApplication(project)).service ?? []
    assert.deepEqual(
      services.filter(({ $ }) => $['android:name'].startsWith('io.customer.')),
      [
        {
          $: {
            'android:name': 'io.customer.messagingpush.CustomerIOFirebaseMessagingService',
            'tools:node': 'remove',
          },
        },
      ],
    )
  },

  'Facebook has its keys, and waits until the app starts it': async (project) => {
    const { read, hasKeys } = project
    for (const key of [keys.FACEBOOK_APP_ID, keys.FACEBOOK_CLIENT_TOKEN])
      assert.equal(read('app/src/main/res/values/strings.xml').includes(key), hasKeys)
    assert.equal(await readMetaData(project, 'com.facebook.sdk.AutoInitEnabled'), hasKeys ? 'false' : null)
  },

  'updates are on only with their address': async (project) => {
    assert.equal(await readMetaData(project, 'expo.modules.updates.ENABLED'), String(project.hasKeys))
  },

  'source maps go to Sentry with its token, which stays out of the project': (project) => {
    const { read, findFilesWith, hasToken } = project
    assert.equal(read('app/build.gradle').includes('sentry.gradle'), hasToken)
    if (hasToken)
      assert.match(read('sentry.properties'), new RegExp(`^defaults.url=${keys.SENTRY_URL}$`, 'm'))
    assert.deepEqual(findFilesWith(keys.SENTRY_AUTH_TOKEN), [])
  },
}
