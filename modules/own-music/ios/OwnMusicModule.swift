import AVFoundation
import ExpoModulesCore

/** Tells whether another app sounds. src/platform/audio.ts asks. */
public class OwnMusicModule: Module {
  public func definition() -> ModuleDefinition {
    Name("OwnMusic")

    Function("isPlaying") { () -> Bool in
      AVAudioSession.sharedInstance().isOtherAudioPlaying
    }
  }
}
