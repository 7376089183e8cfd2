package co.brimora.members

import com.facebook.react.modules.network.NetworkingModule
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * When the line breaks, nobody knows whether a request has arrived. Android's HTTP client sends it
 * again by itself, and a member pays twice. It doesn't with a body that can be written only once.
 *
 * The key pinning keeps a builder of this nested type, and silently drops one of the newer type.
 */
object SendsOnce : NetworkingModule.CustomClientBuilder {
  override fun apply(builder: OkHttpClient.Builder) {
    builder.addInterceptor { chain ->
      val request = chain.request()
      val body = request.body?.let { OneShotBody(it) }
      chain.proceed(request.newBuilder().method(request.method, body).build())
    }
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
