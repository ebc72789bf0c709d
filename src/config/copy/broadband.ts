export const broadband = {
  title: 'Broadband & Talk',
  broadbandButtonText: 'Find out more',
} as const;

export const broadbandHub = {
  title: 'Broadband & Talk',
  helpPageHeading: 'Help',
  carousels: { moreForYou: 'More for you' },
  bb: {
    helpAndSupportTile: { title: 'Orvo Broadband help' },
  },
  talk: {
    helpAndSupportTile: { title: 'Orvo Talk help' },
  },
  corv: {
    hubOnboarding: { next: 'Next' },
  },
} as const;

export const broadbandProspect = {
  averageSpeed: {
    displayText: 'avg. speed',
    accessibilityLabel: 'Average Speed',
  },
  mb: {
    displayText: 'Mb/s',
    accessibilityLabel: 'Megabytes per second',
  },
  gb: {
    displayText: 'Gb/s',
    accessibilityLabel: 'Gigabytes per second',
  },
  getOrvoBroadband: 'Get Orvo Broadband',
  broadbandPromo: { accessibilityLabel: 'Broadband promo' },
  gaming: { accessibilityLabel: 'Gaming' },
} as const;
