package com.fernhall.app

import android.content.Intent
import android.os.Bundle
import com.facebook.react.ReactActivity

/** These functions are added to the generated class of this name. */
class MainActivity : ReactActivity() {
  /**
   * React Native asks the activity for the link that started the app. If Android had ended the app in the background, that
   * link arrives only here, after the activity was made.
   */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  /**
   * An app that Android restores, or that the shopper opens from the recent apps, receives its first link again. It has
   * followed that link before.
   */
  private fun forgetFollowedLink(savedInstanceState: Bundle?) {
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState == null && !isFromHistory) return
    intent.data = null
    // The link of a push message is here.
    intent.replaceExtras(Bundle())
  }
}
