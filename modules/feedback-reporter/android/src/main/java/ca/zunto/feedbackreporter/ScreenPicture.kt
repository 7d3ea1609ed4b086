package ca.zunto.feedbackreporter

import android.app.Activity
import android.graphics.Bitmap
import android.graphics.Canvas
import android.os.Build
import android.util.Base64
import android.view.View
import android.view.inspector.WindowInspector
import java.io.ByteArrayOutputStream

/** The application's windows, the lowest first. A modal has one of its own. */
fun windowsOf(activity: Activity): List<View> = when {
  Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q -> WindowInspector.getGlobalWindowViews()
  else -> listOf(activity.window.decorView)
}

/** The windows as they lie above each other, as a PNG in Base64. */
fun drawScreen(activity: Activity): String {
  val main = activity.window.decorView
  val picture = Bitmap.createBitmap(main.width, main.height, Bitmap.Config.ARGB_8888)
  val canvas = Canvas(picture)
  windowsOf(activity).filter { it.isShown }.forEach { window ->
    val place = IntArray(2).also(window::getLocationOnScreen)
    canvas.save()
    canvas.translate(place[0].toFloat(), place[1].toFloat())
    window.draw(canvas)
    canvas.restore()
  }
  val bytes = ByteArrayOutputStream()
  picture.compress(Bitmap.CompressFormat.PNG, 100, bytes)
  return Base64.encodeToString(bytes.toByteArray(), Base64.NO_WRAP)
}
