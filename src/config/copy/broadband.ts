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

export const broadbandPackage = { equipment: 'Your equipment' } as const;

export const broadbandProspect = {
  averageSpeed: {
    displayText: 'avg. speed',
    accessibilityLabel: 'Average Speed',
  },
  mb: {
    displayText: 'Mb/s',
    accessibilityLabel: 'Megabits per second',
  },
  gb: {
    displayText: 'Gb/s',
    accessibilityLabel: 'Gigabits per second',
  },
  getOrvoBroadband: 'Get Orvo Broadband',
  getFullFibre: 'Get Full Fibre Broadband',
  moreAboutFullFibre: 'More about Full Fibre',
  fullFibreGaming: 'Full Fibre Gaming',
  broadbandPromo: { accessibilityLabel: 'Broadband promo' },
  gaming: { accessibilityLabel: 'Gaming' },
} as const;
