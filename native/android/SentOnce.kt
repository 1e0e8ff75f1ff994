package com.fernhall.app

import okhttp3.RequestBody
import okio.BufferedSink

/** OkHttp sends nothing again whose body says that it can be sent only once. */
class SentOnce(private val body: RequestBody) : RequestBody() {
  /** A server that redirects a request has not carried it out, so the other address gets the body too. */
  var isRedirected = false
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = !isRedirected
}
