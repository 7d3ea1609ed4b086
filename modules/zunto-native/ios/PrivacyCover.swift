import ExpoModulesCore

/** Covers every window while the application is not active: what JavaScript draws lies under open modals. */
public class PrivacyCover: ExpoAppDelegateSubscriber {
  private var covers: [UIView] = []

  public func applicationWillResignActive(_ application: UIApplication) {
    uncover()
    let windows = application.connectedScenes.compactMap { $0 as? UIWindowScene }.flatMap(\.windows)
    covers = windows.filter { !$0.isHidden }.map { window in
      let cover = UIVisualEffectView(effect: UIBlurEffect(style: .regular))
      cover.frame = window.bounds
      cover.autoresizingMask = [.flexibleWidth, .flexibleHeight]
      window.addSubview(cover)
      return cover
    }
  }

  public func applicationDidBecomeActive(_ application: UIApplication) {
    uncover()
  }

  private func uncover() {
    covers.forEach { $0.removeFromSuperview() }
    covers = []
  }
}
