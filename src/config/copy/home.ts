export const home = {
  greeting: 'Hello',
  hero: {
    button: 'Find out more',
    preactiveButton: 'Get to know Orvo Lumira',
    nextButton: 'Navigate to next slide',
    previousButton: 'Navigate to previous slide',
  },
  carousels: {
    customerGuidance: 'Your updates',
    topLevelProduct: 'My new products',
    newMessageTile: 'New message',
    noPaymentTile: {
      heading: 'No payment details on file',
      description: 'Add your details to avoid missed payments. Tap to get started.',
    },
    missedPaymentTileDescription:
      'Please pay your latest bill to keep your services running smoothly. Tap to get started.',
    vipRewards: {
      header: 'Your VIP Rewards',
      browseAllButton: {
        title: 'Browse all rewards',
        accessibilityHint: 'navigate to VIP hub',
      },
    },
    customerOffers: {
      filterChips: {
        all: 'All',
        marketingOffers: 'Deals',
        nowTrending: 'New',
      },
    },
    stories: { accessibilityLabel: (name: string, state: string) => `${name} story. ${state}.` },
  },
  tiles: { labs: 'Discover More From My Orvo Labs' },
} as const;

export const homeTileGrid = {
  billsAndPayments: 'Your Bill',
  yourProducts: 'Your Products',
  serviceChecker: 'Service Checker',
  getHelp: 'Help',
} as const;
