export const privacy = {
  acceptAll: 'Accept all',
  rejectAll: 'Reject all',
  message: {
    title: 'Your data, your choice',
    body: 'May we and our partners use your data to improve the app, and to tailor what you see in it and in adverts? You can change your mind at any time.',
    options: 'Choose what to share',
  },
  manager: {
    title: 'Your privacy choices',
    introduction:
      'We always use what the app needs to work, such as your sign-in. Everything else is up to you.',
    partners: (names: string) => `With ${names}`,
    save: 'Save my choices',
  },
  notOpened: {
    title: 'We couldn’t open your privacy options',
    body: 'Check your connection, and then try again.',
  },
  notSaved: {
    title: 'We couldn’t save your choice',
    body: 'Check your connection, and then choose again under Privacy Options in your account.',
  },
  purposes: {
    analytics: {
      title: 'Improving the app',
      body: 'Shows us which screens you use and where things go wrong.',
    },
    personalisation: {
      title: 'Made for you',
      body: 'Picks tips and offers that suit you, and lets you try new features first.',
    },
    surveys: {
      title: 'Asking your opinion',
      body: 'Lets us invite you to a short survey now and then.',
    },
    network: {
      title: 'Measuring the network',
      body: 'Helps us find where signal and speed need to get better.',
    },
    advertising: {
      title: 'Relevant adverts',
      body: 'Tailors the Orvo adverts you see elsewhere, and tells us which ones work.',
    },
  },
} as const;
