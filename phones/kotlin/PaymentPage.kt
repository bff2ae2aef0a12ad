package com.velora.gifts

import android.app.Activity
import android.app.Application
import android.graphics.Color
import android.os.Build
import android.os.Bundle
import android.view.View
import android.view.WindowInsets
import android.view.WindowManager
import com.razorpay.rn.custom.RazorpayPaymentActivity

/** Mends the page of the payment company, which its package draws by itself. */
object PaymentPage : Application.ActivityLifecycleCallbacks {
  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) {
    if (activity !is RazorpayPaymentActivity) return
    // Android has ended it meanwhile, and it would come back empty. The app asks how the payment stands.
    if (savedInstanceState != null) activity.finish()
    else if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.VANILLA_ICE_CREAM) keepClear(activity)
  }

  /** Since Android 15 a page lies under the system's bars and the keyboard, unless it makes room for them. */
  private fun keepClear(activity: Activity) {
    activity.window.setSoftInputMode(WindowManager.LayoutParams.SOFT_INPUT_ADJUST_RESIZE)
    val page = activity.findViewById<View>(android.R.id.content)
    // The system writes in white on its bars.
    page.setBackgroundColor(Color.BLACK)
    page.setOnApplyWindowInsetsListener { view, insets ->
      val types = WindowInsets.Type.systemBars() or WindowInsets.Type.displayCutout() or WindowInsets.Type.ime()
      val covered = insets.getInsets(types)
      view.setPadding(covered.left, covered.top, covered.right, covered.bottom)
      WindowInsets.CONSUMED
    }
  }

  override fun onActivityStarted(activity: Activity) = Unit
  override fun onActivityResumed(activity: Activity) = Unit
  override fun onActivityPaused(activity: Activity) = Unit
  override fun onActivityStopped(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}
