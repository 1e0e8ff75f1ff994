import Expo
import UIKit

/** This function is added to the generated class of this name. */
class SceneDelegate: ExpoAppSceneDelegate {
  /** iPads draw the buttons of a window over the back arrow, unless the app asks for a strip of their own above the page. */
  @available(iOS 26.0, *)
  func preferredWindowingControlStyle(for scene: UIWindowScene) -> UIWindowScene.WindowingControlStyle {
    .minimal
  }
}
