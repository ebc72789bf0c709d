const { withMainActivity } = require('expo/config-plugins');
const addCode = require('./addCode');

// React Native and the link service's kit read the activity's intent when it resumes. If Android has
// ended the app in the background, the next intent arrives before that. It must only be stored then,
// because React Native would drop it and the kit would crash.
const methods = `
  private var hasResumed = false

  // The sign-in page returns with a one-time code. The link service would log and upload it, so only
  // React Native may receive the address.
  private fun isSignInRedirect(intent: android.content.Intent) = intent.data?.host == "oauth2"

  private val signInPage = "expo.modules.webbrowser.BrowserProxyActivity"

  // Expo closes the page only if Android has not ended the app since the page opened. Otherwise, the
  // next sign-in would show the finished page again.
  private fun closeSignInPage() {
    for (task in getSystemService(android.app.ActivityManager::class.java).appTasks) {
      // Android throws if the task has just ended.
      runCatching {
        if (task.taskInfo.baseIntent.component?.className == signInPage) task.finishAndRemoveTask()
      }
    }
  }

  override fun onResume() {
    // After a restart of the phone, for example, the list of recent apps starts the app with the link
    // of its last start. The customer has already seen that link.
    val launchedFromHistory = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (intent.flags and launchedFromHistory != 0) intent.data = null
    // The sign-in page may have started the app. The link service reads the intent now, and React
    // Native reads it later.
    val link = intent
    if (isSignInRedirect(link)) {
      // A page that is open at a later return is a new one, which the customer may still finish.
      if (!hasResumed) closeSignInPage()
      intent = android.content.Intent(link.action)
    }
    super.onResume()
    intent = link
    hasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (isSignInRedirect(intent)) {
      reactDelegate?.onNewIntent(intent)
      if (hasResumed) closeSignInPage() else setIntent(intent)
      return
    }
    setIntent(intent)
    if (hasResumed) super.onNewIntent(intent)
  }

  override fun onRestoreInstanceState(savedInstanceState: Bundle) {
    super.onRestoreInstanceState(savedInstanceState)
    // Android has recreated the activity with the intent of its first start. The customer has
    // already seen that link.
    intent.data = null
  }
`;

/** A config plugin that makes Android's activity pass on each link exactly once. */
module.exports = (config) => withMainActivity(config, addCode(/(?=}\s*$)/, methods));
