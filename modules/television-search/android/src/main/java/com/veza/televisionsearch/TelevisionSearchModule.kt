package com.veza.televisionsearch

import android.os.Handler
import android.os.Looper
import androidx.mediarouter.media.MediaRouter
import com.google.android.gms.cast.framework.CastContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Android looks for televisions only while a callback asks for it. src/platform/casting.ts starts the search. */
class TelevisionSearchModule : Module() {
  private val mainThread = Handler(Looper.getMainLooper())
  private val silent = object : MediaRouter.Callback() {}

  override fun definition() = ModuleDefinition {
    Name("TelevisionSearch")

    Function("start") { mainThread.post { look() } }

    // The search costs battery: it ends with the app's time on the screen.
    OnActivityEntersBackground { mainThread.post { stop() } }
    OnDestroy { mainThread.post { stop() } }
  }

  private fun look() {
    val context = appContext.reactContext?.applicationContext ?: return
    // Phones without Google's services have no cast context.
    val selector = runCatching { CastContext.getSharedInstance(context).mergedSelector }.getOrNull() ?: return
    MediaRouter.getInstance(context).addCallback(selector, silent, MediaRouter.CALLBACK_FLAG_PERFORM_ACTIVE_SCAN)
  }

  private fun stop() {
    val context = appContext.reactContext?.applicationContext ?: return
    MediaRouter.getInstance(context).removeCallback(silent)
  }
}
