package com.veza.capturablepictures

import com.bumptech.glide.Glide
import com.bumptech.glide.request.RequestOptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * expo-image keeps pictures in graphics memory, where src/platform/sharePicture.ts can't draw them: sharing a page would
 * fail. This keeps them in the app's own memory.
 */
class CapturablePicturesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CapturablePictures")

    OnActivityEntersForeground {
      val activity = appContext.currentActivity ?: return@OnActivityEntersForeground
      // Asked as expo-image asks, on the same thread: the answer is the one that loads its pictures.
      activity.runOnUiThread { Glide.with(activity).applyDefaultRequestOptions(RequestOptions().disallowHardwareConfig()) }
    }
  }
}
