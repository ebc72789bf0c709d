export const myProfile = {
  title: 'My Profile',
  myDetails: { title: 'My Details' },
  myOrders: { title: 'My Orders' },
  myMessages: { title: 'My Messages' },
  myHelpRequests: { title: 'My Help Requests' },
  myDocuments: { title: 'My Documents' },
  myContracts: { title: 'My Contracts' },
  myPreferences: { title: 'Privacy Options' },
  legalInformation: {
    title: 'Legal Information',
    termsAndConditions: { title: 'Terms & Conditions' },
    privacyAndCookiesNotice: { title: 'Privacy & Cookies Notice' },
    appVersion: 'App version',
  },
  signOut: {
    title: (firstName: string) => (firstName ? `Not ${firstName}? Sign out` : 'Sign out'),
  },
  signOutModal: {
    title: 'Sign out',
    message: 'Are you sure you want to sign out?',
    cancelText: 'Cancel',
    signOutText: 'Sign out',
  },
  profileSummary: {
    accountDisplayText: {
      tvAndBroadbandOrTalk: 'TV, BB & Talk account number:',
      tv: 'TV account number:',
      broadbandOrTalk: 'BB & Talk account number:',
      lumira: 'Streaming TV account number:',
      mobile: 'Mobile account number:',
      smartHome: 'Smart Home account number:',
    },
  },
} as const;

export const productSettings = {
  titles: {
    title: 'Product Settings',
    'zuviz3.productSettings.lumiraSettings': 'TV Settings',
    'zuviz3.productSettings.tvSettings': 'TV Settings',
    'zuviz3.productSettings.mobileSettings': 'Mobile Settings',
    'zuviz3.productSettings.broadbandAndTalkSettings': 'Broadband & Talk Settings',
  },
  noProducts: {
    title: 'You do not have any products with Orvo at the moment.',
    body: 'Once you have purchased either TV, Broadband & Talk or Mobile with us you will be able to manage your product settings from here.',
  },
} as const;

export const productTileModal = { title: 'Change my package' } as const;

export const billSummary = {
  billWebView: { title: 'See my bill' },
} as const;
