const { withMainApplication } = require('expo/config-plugins')
const addLines = require('./addLines')

const imports = `import com.facebook.react.modules.network.NetworkingModule
import java.util.concurrent.TimeUnit
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink
`

const classes = `/** A body that is sent only once, whatever becomes of the connection. */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

private class EachChangeOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    // The app's own limit for the whole call, in milliseconds; 0 is none.
    val limit = TimeUnit.NANOSECONDS.toMillis(chain.call().timeout().timeoutNanos()).toInt()
    // Must run out before that: only then do other requests no longer take the silent connection.
    val silence = limit - limit / 15
    return chain
      // Leaves as much for the server's next address.
      .withConnectTimeout(limit / 2, TimeUnit.MILLISECONDS)
      .withReadTimeout(silence, TimeUnit.MILLISECONDS)
      .withWriteTimeout(silence, TimeUnit.MILLISECONDS)
      .proceed(if (body == null) request else request.newBuilder().method(request.method, SentOnce(body)).build())
  }
}

`

const start = `    NetworkingModule.setCustomClientBuilder { it.addInterceptor(EachChangeOnce()) }
`

const additions = [
  [/^package .*\n+/m, imports],
  [/^(?=class MainApplication\b)/m, classes],
  [/^ *loadReactNative\(this\)\n/m, start],
]

/**
 * When a connection breaks ahead of the answer, Android's HTTP library sends the request again by itself: a payment
 * would be made twice. And it keeps a connection that has fallen silent, for all requests, until a limit for reading
 * runs out; React Native sets none. With this, a change leaves the phone once, and such a connection is given up.
 */
module.exports = (config) =>
  additions.reduce((made, addition) => withMainApplication(made, addLines(...addition)), config)
