package ca.zunto.zuntonative

import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okio.BufferedSink

private val READS = setOf("GET", "HEAD")

/**
 * The client sends a request again by itself when the connection closes before the answer, though a payment may have
 * been made by then. It leaves alone what has a body that can be written only once.
 */
class SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method in READS) return chain.proceed(request)
    val body = OneShotBody(request.body ?: ByteArray(0).toRequestBody())
    return chain.proceed(request.newBuilder().method(request.method, body).build())
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun isDuplex() = body.isDuplex()
  override fun isOneShot() = true
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
