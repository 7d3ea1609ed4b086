package ca.zunto.feedbackreporter

import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import java.io.File
import java.net.HttpURLConnection
import java.net.URL
import java.util.UUID

private const val PATIENCE = 60_000

class WriteOptions : Record {
  @Field val encoding: String = "base64"
}

class UploadedFile : Record {
  @Field val name: String = "file"
  @Field val filename: String = ""
  @Field val filepath: String = ""
  @Field val filetype: String = ""
}

/** One multipart request with all its files. */
class Upload : Record {
  @Field val files: List<UploadedFile> = emptyList()
  @Field val method: String = "POST"
  @Field val toUrl: String = ""
  @Field val headers: Map<String, String> = emptyMap()

  /** The status of the answer, and its text. */
  fun send(): Map<String, Any> {
    val boundary = "zunto-${UUID.randomUUID()}"
    val parts = files.map { headOf(it, boundary).toByteArray() to File(it.filepath) }
    val end = "--$boundary--\r\n".toByteArray()
    val length = parts.sumOf { (head, file) -> head.size + file.length() + 2 } + end.size

    val connection = URL(toUrl).openConnection() as HttpURLConnection
    try {
      connection.requestMethod = method
      connection.connectTimeout = PATIENCE
      connection.readTimeout = PATIENCE
      connection.doOutput = true
      headers.forEach(connection::setRequestProperty)
      connection.setRequestProperty("Content-Type", "multipart/form-data; boundary=$boundary")
      connection.setFixedLengthStreamingMode(length)
      connection.outputStream.use { body ->
        for ((head, file) in parts) {
          body.write(head)
          file.inputStream().use { it.copyTo(body) }
          body.write("\r\n".toByteArray())
        }
        body.write(end)
      }
      val status = connection.responseCode
      val answer = if (status < 400) connection.inputStream else connection.errorStream
      return mapOf("status" to status, "body" to (answer?.use { it.reader().readText() } ?: ""))
    } finally {
      connection.disconnect()
    }
  }

  private fun headOf(file: UploadedFile, boundary: String) =
    "--$boundary\r\n" +
      "Content-Disposition: form-data; name=\"${quoted(file.name)}\"; filename=\"${quoted(file.filename)}\"\r\n" +
      "Content-Type: ${typeOf(file)}\r\n\r\n"

  /** A name must not end its line or its quotation marks. */
  private fun quoted(text: String) =
    text.replace("\r", "%0D").replace("\n", "%0A").replace("\"", "%22")

  private fun typeOf(file: UploadedFile) =
    file.filetype.takeIf { Regex("[\\w.+-]+/[\\w.+-]+").matches(it) } ?: "application/octet-stream"
}
