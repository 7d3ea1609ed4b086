package ca.zunto.feedbackreporter

import android.app.Activity
import android.database.ContentObserver
import android.net.Uri
import android.os.Build
import android.os.Handler
import android.os.Looper
import android.os.SystemClock
import android.provider.MediaStore
import android.view.WindowManager.LayoutParams.FLAG_SECURE

/** One screenshot is announced several times while it is being saved. */
private const val SAVING = 3_000L

/** Tells of screenshots. Since Android 14 the system does so itself; before, a new picture among the others shows it. */
class ScreenshotWatch(private val activity: Activity, private val onScreenshot: () -> Unit) {
  private var wasSecure = false
  private var lastSeen = -SAVING

  private val systemCallback by lazy { Activity.ScreenCaptureCallback { onScreenshot() } }

  private val pictures = object : ContentObserver(Handler(Looper.getMainLooper())) {
    override fun onChange(selfChange: Boolean, uri: Uri?) {
      // An open modal has the focus in the activity's place.
      val isInFront = windowsOf(activity).any { it.hasWindowFocus() }
      if (!isInFront || uri == null || !isScreenshot(uri)) return
      val now = SystemClock.elapsedRealtime()
      if (now - lastSeen < SAVING) return
      lastSeen = now
      onScreenshot()
    }
  }

  fun start() {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.UPSIDE_DOWN_CAKE) {
      return activity.registerScreenCaptureCallback(activity.mainExecutor, systemCallback)
    }
    // A secure window, which older systems need to hide it from the task switcher, refuses every screenshot.
    wasSecure = activity.window.attributes.flags and FLAG_SECURE != 0
    activity.window.clearFlags(FLAG_SECURE)
    activity.contentResolver.registerContentObserver(MediaStore.Images.Media.EXTERNAL_CONTENT_URI, true, pictures)
  }

  fun stop() {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.UPSIDE_DOWN_CAKE) {
      return activity.unregisterScreenCaptureCallback(systemCallback)
    }
    activity.contentResolver.unregisterContentObserver(pictures)
    if (wasSecure) activity.window.addFlags(FLAG_SECURE)
  }

  /** Without the permission to read pictures no name is told; a picture that is new just now counts then. */
  private fun isScreenshot(uri: Uri): Boolean {
    val columns = arrayOf(MediaStore.Images.Media.DISPLAY_NAME)
    val name = runCatching {
      activity.contentResolver.query(uri, columns, null, null, null)?.use { row ->
        if (row.moveToFirst()) row.getString(0) else null
      }
    }.getOrNull()
    return name == null || name.contains("screenshot", ignoreCase = true)
  }
}
