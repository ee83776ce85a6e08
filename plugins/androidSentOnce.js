const { withMainApplication } = require('expo/config-plugins');

// Else the network library sends a request anew when the line breaks before the answer, and a loan is filed twice.
// To turn off all its repetition would be too much: it also goes on to the server's next address when one is dead.
// Unrepeated, a request fails on a kept connection that the server has closed. Common servers do so after five idle
// seconds, and the library tests one only after ten: none is kept for more than four.
const START = '    super.onCreate()\n';
const CLIENT = `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS)).addInterceptor { chain ->
        val request = chain.request()
        chain.proceed(request.newBuilder().method(request.method, request.body?.let { SentOnce(it) }).build())
      }.build()
    }
`;
const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
import okhttp3.RequestBody
import okio.BufferedSink
`;
const FIRST_IMPORT = 'import android.app.Application\n';
const BODY = `
private class SentOnce(private val body: RequestBody) : RequestBody() {
  override fun isOneShot() = true
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}
`;

/** Sends nothing twice that may have reached the server. */
module.exports = config =>
  withMainApplication(config, mod => {
    const { contents } = mod.modResults;
    if (contents.includes(CLIENT)) return mod;
    if (![FIRST_IMPORT, START].every(place => contents.includes(place))) {
      throw new Error('androidSentOnce: the start of the Android app looks different now.');
    }
    mod.modResults.contents =
      contents.replace(FIRST_IMPORT, IMPORTS + FIRST_IMPORT).replace(START, START + CLIENT) + BODY;
    return mod;
  });
