const { withMainActivity } = require('expo/config-plugins');

// React Native and the link service's kit read the activity's intent when it resumes. If Android has
// ended the app in the background, the next intent arrives before that. It must only be stored then,
// because React Native would drop it and the kit would crash.
const methods = `
  private var hasResumed = false

  override fun onResume() {
    super.onResume()
    hasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    if (intent.data?.host == "oauth2") {
      // The sign-in page returns with a one-time code. The link service would log and upload it, so
      // only React Native receives the address. Expo gets an empty intent, so that its listener
      // closes the sign-in page.
      reactDelegate?.onNewIntent(intent)
      if (hasResumed) super.onNewIntent(android.content.Intent(intent.action))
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
}
`;

/** A config plugin that makes Android's activity pass on each link exactly once. */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const file = project.modResults;
    if (!file.contents.includes(methods)) file.contents = file.contents.replace(/}\s*$/, methods);
    return project;
  });
