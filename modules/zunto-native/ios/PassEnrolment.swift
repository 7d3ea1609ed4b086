import PassKit

/// Adds one card: the wallet gives its certificates, the back end encrypts the card for them.
class PassEnrolment: NSObject, PKAddPaymentPassViewControllerDelegate {
  private let memberId: String
  private let accessToken: String
  private let origin: String
  /// True when the card was added, false when its owner changed their mind.
  private let finish: (Result<Bool, Error>) -> Void

  init(
    memberId: String, accessToken: String, origin: String,
    finish: @escaping (Result<Bool, Error>) -> Void
  ) {
    self.memberId = memberId
    self.accessToken = accessToken
    self.origin = origin
    self.finish = finish
  }

  func screen(for card: PassRequest) -> PKAddPaymentPassViewController? {
    guard let configuration = PKAddPaymentPassRequestConfiguration(encryptionScheme: .ECC_V2) else {
      return nil
    }
    configuration.cardholderName = card.cardholderName
    configuration.primaryAccountSuffix = card.primaryAccountNumberSuffix
    configuration.localizedDescription = card.localizedDescription
    configuration.paymentNetwork = PKPaymentNetwork(rawValue: card.paymentNetwork)
    return PKAddPaymentPassViewController(requestConfiguration: configuration, delegate: self)
  }

  func addPaymentPassViewController(
    _ controller: PKAddPaymentPassViewController,
    generateRequestWithCertificateChain certificates: [Data],
    nonce: Data,
    nonceSignature: Data,
    completionHandler handler: @escaping (PKAddPaymentPassRequest) -> Void
  ) {
    let body: [String: Any] = [
      "memberId": memberId,
      "certificates": certificates.map { $0.base64EncodedString() },
      "nonce": nonce.base64EncodedString(),
      "nonceSignature": nonceSignature.base64EncodedString(),
    ]
    // An empty request makes the wallet tell that the card can't be added.
    guard let url = URL(string: "\(origin)/cards/apple-wallet"),
      let json = try? JSONSerialization.data(withJSONObject: body)
    else {
      return handler(PKAddPaymentPassRequest())
    }
    var call = URLRequest(url: url)
    call.httpMethod = "POST"
    call.httpBody = json
    call.setValue("application/json", forHTTPHeaderField: "Content-Type")
    call.setValue("Bearer \(accessToken)", forHTTPHeaderField: "Authorization")
    URLSession.shared.dataTask(with: call) { data, _, _ in
      let answer = data.flatMap { try? JSONDecoder().decode(EncryptedPass.self, from: $0) }
      let request = PKAddPaymentPassRequest()
      request.activationData = answer?.activationData
      request.encryptedPassData = answer?.encryptedPassData
      request.ephemeralPublicKey = answer?.ephemeralPublicKey
      DispatchQueue.main.async { handler(request) }
    }.resume()
  }

  func addPaymentPassViewController(
    _ controller: PKAddPaymentPassViewController,
    didFinishAdding pass: PKPaymentPass?,
    error: Error?
  ) {
    controller.dismiss(animated: true) { [finish] in
      if pass != nil { return finish(.success(true)) }
      if let error, (error as NSError).code != PKAddPaymentPassError.userCancelled.rawValue {
        return finish(.failure(error))
      }
      finish(.success(false))
    }
  }
}

/// Each value comes as base64.
private struct EncryptedPass: Decodable {
  let activationData: Data
  let encryptedPassData: Data
  let ephemeralPublicKey: Data
}
