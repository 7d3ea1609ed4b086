package ca.zunto.feedbackreporter

import android.app.Activity
import android.content.Intent
import android.graphics.Bitmap
import android.media.MediaMetadataRetriever
import android.net.Uri
import android.util.Base64
import android.view.View
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.util.UUID
import kotlin.concurrent.thread

private const val SCREENSHOT_TAKEN = "ScreenshotTaken"

/** What the testers' reports need of the system. Nothing of it works before the reporter is on. */
class FeedbackReporterModule : Module() {
  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val folder by lazy { File(context.cacheDir, "feedback-reporter").apply { mkdirs() } }
  private val breadcrumbs = Breadcrumbs()
  private var watch: ScreenshotWatch? = null

  override fun definition() = ModuleDefinition {
    Name("FeedbackReporter")

    Events(SCREENSHOT_TAKEN)

    Constant("TemporaryDirectoryPath") { folder.path }

    AsyncFunction("startListener") { watchScreenshots(appContext.currentActivity) }.runOnQueue(Queues.MAIN)

    AsyncFunction("stopListener") { watchScreenshots(null) }.runOnQueue(Queues.MAIN)

    AsyncFunction("captureRef") { viewTag: Int, point: Point ->
      breadcrumbs.add(point, appContext.findView<View>(viewTag))
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("zipBreadcrumbs") { path: String ->
      val archive = breadcrumbs.zip()
      write(path, archive)
      mapOf("path" to path, "content" to Base64.encodeToString(archive, Base64.NO_WRAP))
    }

    AsyncFunction("writeFile") { path: String, content: String, _: WriteOptions ->
      write(path, Base64.decode(content, Base64.DEFAULT))
    }

    AsyncFunction("clearTmpDirectory") {
      folder.listFiles()?.forEach { it.deleteRecursively() }
    }

    AsyncFunction("uploadFiles") { upload: Upload, promise: Promise ->
      // The modules' common queue would stand still for as long as it takes.
      apart(promise) { upload.send() }
    }

    AsyncFunction("getThumbnail") { path: String, promise: Promise ->
      apart(promise) { mapOf("path" to thumbnailOf(path).path) }
    }

    AsyncFunction("share") { title: String, message: String, addresses: List<String> ->
      val files = ArrayList(addresses.map(Uri::parse))
      val intent = Intent(Intent.ACTION_SEND_MULTIPLE)
        .setType("*/*")
        .putExtra(Intent.EXTRA_TEXT, message)
        .putParcelableArrayListExtra(Intent.EXTRA_STREAM, files)
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      appContext.throwingActivity.startActivity(Intent.createChooser(intent, title))
    }.runOnQueue(Queues.MAIN)

    OnDestroy {
      watch?.let { appContext.currentActivity?.runOnUiThread(it::stop) }
    }
  }

  private fun watchScreenshots(activity: Activity?) {
    watch?.stop()
    watch = activity?.let { ScreenshotWatch(it) { report(it) } }
    watch?.start()
  }

  private fun report(activity: Activity) {
    val event = runCatching { mapOf("code" to 200, "uri" to drawScreen(activity)) }
    sendEvent(SCREENSHOT_TAKEN, event.getOrDefault(mapOf("code" to 500, "uri" to "")))
  }

  private fun write(path: String, bytes: ByteArray) {
    File(path).apply { parentFile?.mkdirs() }.writeBytes(bytes)
  }

  private fun thumbnailOf(path: String): File {
    val retriever = MediaMetadataRetriever()
    try {
      retriever.setDataSource(path)
      val frame = retriever.frameAtTime ?: throw CodedException("The video has no picture")
      val file = File(folder, "thumbnails/${UUID.randomUUID()}.jpg").apply { parentFile?.mkdirs() }
      file.outputStream().use { frame.compress(Bitmap.CompressFormat.JPEG, 80, it) }
      return file
    } finally {
      retriever.release()
    }
  }

  private fun apart(promise: Promise, work: () -> Any) {
    thread(name = "feedback-reporter") {
      runCatching(work)
        .onSuccess { promise.resolve(it) }
        .onFailure { promise.reject(CodedException(it.message ?: it.javaClass.simpleName)) }
    }
  }
}
