import AVFoundation
import ExpoModulesCore

/// What the testers' reports need of the system. Nothing of it works before the reporter is on.
public class FeedbackReporterModule: Module {
  private let screenshotTaken = "ScreenshotTaken"
  private let folder = FileManager.default.temporaryDirectory.appendingPathComponent("feedback-reporter")
  private let breadcrumbs = Breadcrumbs()
  private var observer: NSObjectProtocol?

  public func definition() -> ModuleDefinition {
    Name("FeedbackReporter")

    Events(screenshotTaken)

    Constant("TemporaryDirectoryPath") { self.folder.path }

    AsyncFunction("startListener") {
      self.stopListening()
      self.observer = NotificationCenter.default.addObserver(
        forName: UIApplication.userDidTakeScreenshotNotification, object: nil, queue: .main
      ) { [weak self] _ in
        self?.report()
      }
    }.runOnQueue(.main)

    AsyncFunction("stopListener") {
      self.stopListening()
    }.runOnQueue(.main)

    AsyncFunction("untilWindowIsFree") { (promise: Promise) in
      self.whenWindowIsFree { promise.resolve() }
    }.runOnQueue(.main)

    AsyncFunction("captureRef") { (viewTag: Int, point: TouchPoint) in
      let view = self.appContext?.findView(withTag: viewTag, ofType: UIView.self)
      self.breadcrumbs.add(point, in: view?.bounds.size)
    }.runOnQueue(.main)

    AsyncFunction("zipBreadcrumbs") { (path: String) -> [String: String] in
      let archive = try self.breadcrumbs.zip()
      try self.write(archive, to: path)
      return ["path": path, "content": archive.base64EncodedString()]
    }

    AsyncFunction("writeFile") { (path: String, content: String, _: WriteOptions) in
      guard let bytes = Data(base64Encoded: content) else { throw ReportException("The content is not Base64") }
      try self.write(bytes, to: path)
    }

    AsyncFunction("clearTmpDirectory") {
      _ = try? FileManager.default.removeItem(at: self.folder)
    }

    AsyncFunction("uploadFiles") { (upload: Upload, promise: Promise) in
      do {
        try upload.send { result in
          switch result {
          case .success(let answer): promise.resolve(answer)
          case .failure(let error): promise.reject(ReportException(error.localizedDescription))
          }
        }
      } catch {
        promise.reject(ReportException(error.localizedDescription))
      }
    }

    AsyncFunction("getThumbnail") { (path: String) -> [String: String] in
      let generator = AVAssetImageGenerator(asset: AVURLAsset(url: URL(fileURLWithPath: path)))
      generator.appliesPreferredTrackTransform = true
      let frame = UIImage(cgImage: try generator.copyCGImage(at: .zero, actualTime: nil))
      guard let picture = frame.jpegData(compressionQuality: 0.8) else {
        throw ReportException("The video has no picture")
      }
      let file = self.folder.appendingPathComponent("thumbnails/\(UUID().uuidString).jpg")
      try self.write(picture, to: file.path)
      return ["path": file.path]
    }

    AsyncFunction("share") { (title: String, message: String, addresses: [URL], promise: Promise) in
      guard let current = self.appContext?.utilities?.currentViewController() else {
        return promise.reject(ReportException("The share sheet can't be opened"))
      }
      var items: [Any] = [message]
      addresses.forEach { items.append($0) }
      let sheet = UIActivityViewController(activityItems: items, applicationActivities: nil)
      sheet.title = title
      sheet.completionWithItemsHandler = { _, _, _, _ in promise.resolve() }
      current.present(sheet, animated: true)
    }.runOnQueue(.main)

    OnDestroy {
      self.stopListening()
    }
  }

  private func stopListening() {
    if let observer { NotificationCenter.default.removeObserver(observer) }
    observer = nil
  }

  /// A window that is opened while another one stands or fades out never comes up.
  private func whenWindowIsFree(_ goOn: @escaping () -> Void) {
    let top = appContext?.utilities?.currentViewController()
    if top?.presentingViewController == nil && top?.presentedViewController == nil { return goOn() }
    DispatchQueue.main.asyncAfter(deadline: .now() + 0.2) { [weak self] in
      self?.whenWindowIsFree(goOn)
    }
  }

  private func report() {
    let picture = drawScreen()?.pngData()
    sendEvent(
      screenshotTaken, ["code": picture == nil ? 500 : 200, "uri": picture?.base64EncodedString() ?? ""])
  }

  /// A modal has a window of its own.
  private func drawScreen() -> UIImage? {
    let scenes = UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }
    guard let scene = scenes.first(where: { $0.activationState == .foregroundActive }) ?? scenes.first else {
      return nil
    }
    let windows = scene.windows.filter { !$0.isHidden }.sorted { $0.windowLevel < $1.windowLevel }
    return UIGraphicsImageRenderer(bounds: scene.screen.bounds).image { _ in
      windows.forEach { $0.drawHierarchy(in: $0.frame, afterScreenUpdates: false) }
    }
  }

  private func write(_ bytes: Data, to path: String) throws {
    let file = URL(fileURLWithPath: path)
    try FileManager.default.createDirectory(
      at: file.deletingLastPathComponent(), withIntermediateDirectories: true)
    try bytes.write(to: file)
  }
}

struct WriteOptions: Record {
  @Field var encoding: String = "base64"
}

final class ReportException: GenericException<String> {
  override var reason: String { param }
}
