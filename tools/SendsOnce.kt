package co.brimora.members

import com.facebook.react.modules.network.NetworkingModule
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okio.BufferedSink

/**
 * When the line breaks, nobody knows whether a request has arrived. Android's HTTP client sends it
 * again by itself, and a member pays twice. It repeats no body that says that it can be written once.
 *
 * Of this kind, though it is an old one: the key pinning keeps no other.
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
