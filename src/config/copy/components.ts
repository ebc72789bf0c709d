export const components = {
  loading: { accessibilityLabel: 'Loading' },
  secureText: {
    show: 'Show',
    hide: 'Hide',
  },
  screenHeader: {
    backButton: { accessibilityLabel: 'Back to previous' },
    accountIcon: { accessibilityLabel: 'My account' },
    logo: { accessibilityLabel: 'My Orvo' },
  },
  dropdown: { placeholder: 'Select an item', closeAccessibilityLabel: 'Close dropdown' },
  modalHeader: {
    backButton: { accessibilityLabel: 'Back to previous' },
    closeButton: { accessibilityLabel: 'Close content' },
  },
  timeSelect: {
    hour: 'hour',
    minute: 'minute',
    shortMinute: 'min',
    unitFor: (count: number, unit: string) => (count === 1 ? unit : `${unit}s`),
  },
  refreshControl: { text: 'Refresh' },
  cachedImage: { error: 'Error loading image' },
  image: { error: 'Error loading image' },
  videoWrapper: { error: 'Error loading video' },
  show: {
    showAll: 'Show all',
    showAllAccessibilityHint: 'Show all devices to reassign',
    showLess: 'Show less',
    showLessAccessibilityHint: 'Show less devices to reassign',
  },
  toggle: {
    accessibilityLabel: {
      enabled: 'Press to disable',
      disabled: 'Press to enable',
    },
  },
  genericCarousel: {
    itemCountText: (index: number, count: number) => `Item ${index + 1} of ${count}.`,
  },
  radioImage: {
    accessibilityHint: (position: number, count: number) => `Item ${position} of ${count}`,
  },
  billTile: {
    titleText: {
      tv: 'Your TV bill',
      mobile: 'Your Mobile bill',
      triplePlay: 'Your TV, BB & Talk bill',
      broadband: 'Your BB & Talk bill',
      bbOnly: 'Your Broadband bill',
      talk: 'Your Talk bill',
      unknown: 'Your bill',
    },
    default: {
      billTotal: 'Bill total',
      paymentDue: 'Payment due',
    },
    firstBill: { subtitleText: 'Learn more about your first bill' },
  },
  portDetails: {
    protocols: { TCP_AND_UDP: 'TCP/UDP (default)', TCP: 'TCP', UDP: 'UDP' },
    labels: {
      dropdown: 'Protocol',
      singlePort: 'Port number',
      startPort: 'Port start',
      endPort: 'Port end',
      removeRule: 'Remove port',
      portRange: 'to',
    },
  },
  ipAddress: { title: 'IP Address', hostAccessibilityLabel: 'Final part of the IP Address' },
  actionTile: { criticalLabel: (text: string) => `Important: ${text}` },
  customerGuidanceDismissalButton: {
    accessibilityLabel: 'Dismiss this update',
    accessibilityHint: 'Launches confirmation window',
  },
  textLink: { text: 'Manage' },
  packagePlayback: { header: 'Your Products' },
  productOptionsSelection: {
    updateBasketButton: { error: 'Something went wrong. Please try again.' },
    newPrice: 'The price has just changed. Take a look before you add it.',
    offerEnded: 'That offer has just ended. Take a look at what you can choose now.',
    checking: 'Checking your basket',
    changeAgain: 'We’ve just updated your basket. Change it again?',
    resultUnknown: 'We couldn’t check your basket. Take a look at it before you try again.',
    inBasket: 'In basket',
    trialFor: (duration: string) => `Trial for ${duration}`,
    trialDetails: (trial: string, price: string, afterwards: string) =>
      `${trial} on us, then ${price} a month for ${afterwards}.`,
    notOnSale: 'This isn’t available with your package.',
    loadError: 'We couldn’t load the prices just now.',
    retry: 'Try again',
    selectPackage: 'Select your package',
    noOptionSelectedError: 'Please select an option',
    optionTitle: {
      monthlyTitle: 'Monthly rolling',
      roiMonthlyTitle: 'No min term',
      contractTitle: '%%duration%% month contract',
      roiContractTitle: '%%duration%% month min term',
    },
    suffix: {
      withoutOffer: 'a month',
      withOffer: 'a month for %%duration%%',
    },
  },
  stories: {
    playPause: (isPaused: boolean) => (isPaused ? 'Play' : 'Pause'),
    close: 'Close story',
    previous: 'Previous story',
    next: 'Next story',
  },
  oneTimeHighlight: { close: 'Close' },
  ragServiceChecker: { serviceCheckerWebViewTitle: 'Service Checker' },
  HeroSlideVideo: {
    resume: 'Resumes the looping video',
    pause: 'Pauses the video',
  },
  copyText: {
    accessibilityLabel: (label: string) => `Copy ${label}`,
    success: (label: string) => `${label} copied`,
  },
  shareButton: { copiedInstead: 'Copied. Paste it wherever you need it.' },
  taskList: {
    triplePlayOnboarding: {
      taskComplete: 'Task already completed',
      taskIncomplete: 'Task not yet completed',
      fallbackProgressText: (done: number, total: number) => `${done} of ${total} tasks completed`,
    },
  },
} as const;
