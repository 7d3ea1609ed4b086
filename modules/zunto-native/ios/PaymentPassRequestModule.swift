import ExpoModulesCore
import PassKit

/// The child's card and Apple Wallet.
public class PaymentPassRequestModule: Module {
  /// The wallet's screens tell it how they end, and hold it only weakly.
  private var enrolment: PassEnrolment?

  public func definition() -> ModuleDefinition {
    Name("PaymentPassRequest")

    Events("PushToAppleWalletSuccess")

    AsyncFunction("canAddPaymentPass") { PKAddPaymentPassViewController.canAddPaymentPass() }

    AsyncFunction("isPassLibraryAvailable") { PKPassLibrary.isPassLibraryAvailable() }

    AsyncFunction("getPasses") { self.passes().map { ["lastFourDigits": $0.primaryAccountNumberSuffix] } }

    AsyncFunction("containsZuntoCard") { (lastFourDigits: String) in
      self.pass(endingWith: lastFourDigits) != nil
    }

    AsyncFunction("presentZuntoSmartCard") { (lastFourDigits: String) in
      guard let pass = self.pass(endingWith: lastFourDigits) else { return }
      PKPassLibrary().present(pass)
    }.runOnQueue(.main)

    AsyncFunction("addCardToAppleWallet") {
      (request: PassRequest, memberId: String, accessToken: String, origin: String, promise: Promise) in
      guard self.enrolment == nil else { return promise.reject(WalletException("Another card is being added")) }
      let enrolment = PassEnrolment(memberId: memberId, accessToken: accessToken, origin: origin) { result in
        self.enrolment = nil
        switch result {
        case .success(let isAdded):
          if isAdded { self.sendEvent("PushToAppleWalletSuccess") }
          promise.resolve()
        case .failure(let error):
          promise.reject(WalletException(error.localizedDescription))
        }
      }
      guard let screen = enrolment.screen(for: request),
        let current = self.appContext?.utilities?.currentViewController()
      else {
        return promise.reject(WalletException("The wallet can't be opened"))
      }
      self.enrolment = enrolment
      current.present(screen, animated: true)
    }.runOnQueue(.main)

    View(PaymentAddPassButton.self) {
      Events("onPress")
    }
  }

  private func passes() -> [PKSecureElementPass] {
    PKPassLibrary().passes(of: .secureElement).compactMap { $0.secureElementPass }
  }

  private func pass(endingWith lastFourDigits: String) -> PKSecureElementPass? {
    passes().first { $0.primaryAccountNumberSuffix == lastFourDigits }
  }
}

struct PassRequest: Record {
  @Field var cardholderName: String = ""
  @Field var primaryAccountNumberSuffix: String = ""
  @Field var localizedDescription: String = ""
  @Field var paymentNetwork: String = ""
}

final class WalletException: GenericException<String> {
  override var reason: String { param }
}
