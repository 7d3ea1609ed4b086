import ExpoModulesCore

struct UploadedFile: Record {
  @Field var name: String = "file"
  @Field var filename: String = ""
  @Field var filepath: String = ""
  @Field var filetype: String = ""
}

/// One multipart request with all its files.
struct Upload: Record {
  @Field var files: [UploadedFile] = []
  @Field var method: String = "POST"
  @Field var toUrl: String = ""
  @Field var headers: [String: String] = [:]

  /// Gives the status of the answer, and its text.
  func send(finish: @escaping (Result<[String: Any], Error>) -> Void) throws {
    guard let url = URL(string: toUrl) else { throw ReportException("The address is malformed") }
    let boundary = "zunto-\(UUID().uuidString)"
    let body = try writeBody(boundary: boundary)
    var request = URLRequest(url: url)
    request.httpMethod = method
    headers.forEach { request.setValue($0.value, forHTTPHeaderField: $0.key) }
    request.setValue("multipart/form-data; boundary=\(boundary)", forHTTPHeaderField: "Content-Type")
    URLSession.shared.uploadTask(with: request, fromFile: body) { data, answer, error in
      try? FileManager.default.removeItem(at: body)
      if let answer = answer as? HTTPURLResponse {
        let text = String(decoding: data ?? Data(), as: UTF8.self)
        return finish(.success(["status": answer.statusCode, "body": text]))
      }
      finish(.failure(error ?? ReportException("No answer arrived")))
    }.resume()
  }

  /// Videos don't fit into memory, so the body is put together in a file.
  private func writeBody(boundary: String) throws -> URL {
    let file = FileManager.default.temporaryDirectory.appendingPathComponent(boundary)
    guard FileManager.default.createFile(atPath: file.path, contents: nil) else {
      throw ReportException("The report can't be written")
    }
    let body = try FileHandle(forWritingTo: file)
    defer { try? body.close() }
    for each in files {
      let head = """
        --\(boundary)\r
        Content-Disposition: form-data; name="\(quoted(each.name))"; filename="\(quoted(each.filename))"\r
        Content-Type: \(type(of: each))\r
        \r

        """
      try body.write(contentsOf: Data(head.utf8))
      let content = try FileHandle(forReadingFrom: URL(fileURLWithPath: each.filepath))
      defer { try? content.close() }
      while let part = try content.read(upToCount: 1 << 20), !part.isEmpty { try body.write(contentsOf: part) }
      try body.write(contentsOf: Data("\r\n".utf8))
    }
    try body.write(contentsOf: Data("--\(boundary)--\r\n".utf8))
    return file
  }

  /// A name must not end its line or its quotation marks.
  private func quoted(_ text: String) -> String {
    text.replacingOccurrences(of: "\r", with: "%0D")
      .replacingOccurrences(of: "\n", with: "%0A")
      .replacingOccurrences(of: "\"", with: "%22")
  }

  private func type(of file: UploadedFile) -> String {
    let isType = file.filetype.range(of: #"^[\w.+-]+/[\w.+-]+$"#, options: .regularExpression) != nil
    return isType ? file.filetype : "application/octet-stream"
  }
}
