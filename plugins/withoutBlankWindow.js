const { withMainActivity, withMainApplication } = require('expo/config-plugins')
const addLines = require('./addLines')

const imports = `import android.os.Handler
import android.os.Looper
import android.os.Process
import com.facebook.react.common.LifecycleState
import com.facebook.react.common.build.ReactBuildConfig
`

const ending = `.also { host ->
      host.addBeforeDestroyListener {
        // An error has taken React off its window; a reload leaves it there. A debug build shows the error.
        if (host.lifecycleState == LifecycleState.BEFORE_CREATE && !ReactBuildConfig.DEBUG) {
          // Until then expo-updates may have started another update in place of one that fails.
          Handler(Looper.getMainLooper()).postDelayed({
            if (host.currentReactContext == null) Process.killProcess(Process.myPid())
          }, 10_000)
        }
      }
    }`

const cancelling = `  override fun onActivityResult(requestCode: Int, resultCode: Int, data: android.content.Intent?) {
    // What crops a picture answers 204 when it can't read it, and expo-image-picker fails at that.
    super.onActivityResult(requestCode, if (resultCode == 204) RESULT_CANCELED else resultCode, data)
  }

`

/**
 * An error that nobody catches takes React down, and with expo-updates linked Android doesn't hear of it: the app would
 * stay open, blank, until the client swipes it away. With this it ends. One such error is certain, and kept away: a
 * picture that can't be cropped counts as not chosen.
 */
module.exports = (config) =>
  withMainActivity(
    withMainApplication(
      withMainApplication(config, addLines(/^package .*\n+/m, imports)),
      addLines(/ExpoReactHostFactory\.getDefaultReactHost\(.*?^ {4}\)/ms, ending),
    ),
    addLines(/^class MainActivity\b.*\{\n/m, cancelling),
  )
