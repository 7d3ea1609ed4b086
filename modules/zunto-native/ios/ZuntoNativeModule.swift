import ExpoModulesCore
import LocalAuthentication

/// The system names the set of enrolled fingers and faces by an opaque value that changes with it.
public class ZuntoNativeModule: Module {
  private let storedStateKey = "biometricState"

  public func definition() -> ModuleDefinition {
    Name("ZuntoNative")

    AsyncFunction("saveBiometricState") {
      UserDefaults.standard.set(self.currentState(), forKey: self.storedStateKey)
    }

    AsyncFunction("validateBiometricState") { () -> [String: Bool] in
      guard let saved = UserDefaults.standard.data(forKey: self.storedStateKey),
        let current = self.currentState()
      else {
        return ["hasChanged": false]
      }
      return ["hasChanged": saved != current]
    }
  }

  /// Nil while no biometrics can be used.
  private func currentState() -> Data? {
    let context = LAContext()
    guard context.canEvaluatePolicy(.deviceOwnerAuthenticationWithBiometrics, error: nil) else {
      return nil
    }
    return context.evaluatedPolicyDomainState
  }
}
