export const errors = {
  title: 'Error',
  failedFileDownload: 'Unable to download file',
  login: {
    title: "We couldn't log you in",
    vpn: "If you're using a VPN, disconnect from it and try again.",
    network: "Check you're connected to the internet and try again.",
    browser: 'Enable or install the Google Chrome browser and try again.',
    timezone: 'Check the date and time settings on your device are correct and try again.',
    generic: 'Please try again.',
  },
  errorScreenTitle: "Sorry, we're having technical difficulties",
  errorScreenBody:
    'Unfortunately we have not been able to proceed with this action. Please try again later',
  errorScreenButton: 'Try again',
  logoutButton: 'Log out',
  iconLongPressA11yLabel: 'Reveal help ID',
  iconLongPressA11yHint:
    "Long press to reveal your help ID and copy it to Clipboard. You'll only need this if you've been asked for it by a member of our Technology team.",
} as const;

export const pageNotAllowed = {
  title: "We can't show this page in the app",
  body: 'You can still open it in your browser.',
  button: 'Open in browser',
} as const;

export const offline = {
  title: 'You are offline',
  body: 'It looks like there is a problem with your network connection. Please check your network status and try again.',
  button: 'Try again',
} as const;
