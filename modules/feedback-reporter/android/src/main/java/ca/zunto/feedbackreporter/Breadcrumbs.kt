package ca.zunto.feedbackreporter

import android.view.View
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import java.io.ByteArrayOutputStream
import java.text.SimpleDateFormat
import java.util.Date
import java.util.Locale
import java.util.TimeZone
import java.util.zip.ZipEntry
import java.util.zip.ZipOutputStream
import org.json.JSONArray
import org.json.JSONObject

private const val MOST = 500

class Point : Record {
  @Field val x: Double = 0.0
  @Field val y: Double = 0.0
}

/** Where and when the screen was touched, never what stood there: that could be anybody's name. */
class Breadcrumbs {
  private val touches = ArrayDeque<JSONObject>()
  private val moment = SimpleDateFormat("yyyy-MM-dd'T'HH:mm:ss'Z'", Locale.ROOT).apply {
    timeZone = TimeZone.getTimeZone("UTC")
  }

  @Synchronized
  fun add(point: Point, view: View?) {
    if (touches.size == MOST) touches.removeFirst()
    touches.addLast(
      JSONObject()
        .put("time", moment.format(Date()))
        .put("x", point.x)
        .put("y", point.y)
        .put("width", view?.width)
        .put("height", view?.height)
    )
  }

  @Synchronized
  fun zip(): ByteArray {
    val bytes = ByteArrayOutputStream()
    ZipOutputStream(bytes).use { archive ->
      archive.putNextEntry(ZipEntry("breadcrumbs.json"))
      archive.write(JSONArray(touches).toString(2).toByteArray())
      archive.closeEntry()
    }
    return bytes.toByteArray()
  }
}
