import ExpoModulesCore

struct TouchPoint: Record {
  @Field var x: Double = 0
  @Field var y: Double = 0
}

/// Where and when the screen was touched, never what stood there: that could be anybody's name.
final class Breadcrumbs {
  private let most = 500
  private let lock = NSLock()
  private var touches: [[String: Any]] = []

  func add(_ point: TouchPoint, in size: CGSize?) {
    var touch: [String: Any] = ["time": ISO8601DateFormatter().string(from: Date()), "x": point.x, "y": point.y]
    touch["width"] = size?.width
    touch["height"] = size?.height
    lock.withLock {
      touches.append(touch)
      touches.removeFirst(max(0, touches.count - most))
    }
  }

  /// The system packs a folder when somebody is about to upload it.
  func zip() throws -> Data {
    let json = try JSONSerialization.data(withJSONObject: lock.withLock { touches }, options: .prettyPrinted)
    let files = FileManager.default
    let parent = files.temporaryDirectory.appendingPathComponent(UUID().uuidString)
    let folder = parent.appendingPathComponent("breadcrumbs")
    try files.createDirectory(at: folder, withIntermediateDirectories: true)
    defer { try? files.removeItem(at: parent) }
    try json.write(to: folder.appendingPathComponent("breadcrumbs.json"))

    var failure: NSError?
    var archive: Result<Data, Error>?
    NSFileCoordinator().coordinate(readingItemAt: folder, options: .forUploading, error: &failure) { packed in
      archive = Result { try Data(contentsOf: packed) }
    }
    if let failure { throw failure }
    guard let archive else { throw ReportException("The breadcrumbs can't be packed") }
    return try archive.get()
  }
}
