import AVFoundation
import ExpoModulesCore

/** Tells that headphones are gone; iOS has stopped by then what sounded. src/platform/headphones.ts listens. */
public class HeadphonesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Headphones")

    Events("onGone")

    OnCreate {
      NotificationCenter.default.addObserver(
        self,
        selector: #selector(HeadphonesModule.changeRoute(_:)),
        name: AVAudioSession.routeChangeNotification,
        object: nil
      )
    }
  }

  @objc private func changeRoute(_ notification: Notification) {
    let reason = notification.userInfo?[AVAudioSessionRouteChangeReasonKey] as? UInt
    if reason == AVAudioSession.RouteChangeReason.oldDeviceUnavailable.rawValue {
      sendEvent("onGone")
    }
  }
}
