import ExpoModulesCore

#if canImport(FirebaseMessaging)
  import FirebaseCore
  import FirebaseMessaging
#endif

/// The push service's own token, which it gives for the one that the system has given.
public class ZuntoPushTokenModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PushToken")

    AsyncFunction("getToken") { (systemToken: String, promise: Promise) in
      #if canImport(FirebaseMessaging)
        if FirebaseApp.app() == nil { FirebaseApp.configure() }
        Messaging.messaging().apnsToken = self.bytes(of: systemToken)
        Messaging.messaging().token { token, error in
          if let error { return promise.reject(PushTokenException(error.localizedDescription)) }
          promise.resolve(token)
        }
      #else
        promise.resolve(nil)
      #endif
    }.runOnQueue(.main)
  }

  /// It comes as hexadecimal digits.
  private func bytes(of token: String) -> Data {
    let digits = Array(token)
    let pairs = stride(from: 0, to: digits.count - 1, by: 2).map { String(digits[$0...$0 + 1]) }
    return Data(pairs.compactMap { UInt8($0, radix: 16) })
  }
}

final class PushTokenException: GenericException<String> {
  override var reason: String { param }
}
