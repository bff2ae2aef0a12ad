package com.velora.gifts

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * What the app's icon opens. Opening MainActivity closes every page above it, so that happens only at a start, or for a
 * push, which brings extras. Everybody else finds the app as they left it: on the page of their bank.
 */
class LaunchActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (isTaskRoot || intent.extras != null) startActivity(Intent(intent).setClass(this, MainActivity::class.java))
    finish()
  }
}
