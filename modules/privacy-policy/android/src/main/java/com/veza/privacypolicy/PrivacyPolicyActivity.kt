package com.veza.privacypolicy

import android.app.Activity
import android.content.Intent
import android.net.Uri
import android.os.Bundle
import java.util.Locale

/**
 * Health Connect asks her for her data and offers the privacy policy there: the link starts this, which opens the page. The
 * package would have it open Veza, and close the question.
 */
class PrivacyPolicyActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val language = if (Locale.getDefault().language == "zh") "" else "en/"
    val page = Uri.parse("${BuildConfig.VEZA_URL}${language}privacy-policy/")
    // A phone may have no browser.
    runCatching { startActivity(Intent(Intent.ACTION_VIEW, page).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)) }
    finish()
  }
}
