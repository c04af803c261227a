package com.veza.androidpages

import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Opens a page of Android or of another app. The packages for it wait for a result, which a page that opens as an app of its
 * own never gives. src/platform/androidPage.ts asks.
 */
class AndroidPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AndroidPages")

    AsyncFunction("open") { action: String, category: String?, data: String? ->
      // Else it would lie over Veza when she comes back by Veza's icon.
      val page = Intent(action).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
      if (category != null) page.addCategory(category)
      if (data != null) page.data = Uri.parse(data)
      appContext.throwingActivity.startActivity(page)
    }
  }
}
