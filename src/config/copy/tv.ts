export const tv = {
  title: 'TV',
  refreshingPackages: { message: 'Please wait, we are loading your package information now...' },
  productSettingsTile: {
    title: 'Product Settings',
    subtitle: 'Manage your Orvo products',
  },
  helpAndSupportTile: { heading: 'Help & support' },
  carousels: {
    packages: { heading: 'Your package' },
    hardware: { heading: 'Your equipment' },
    moreForYou: { heading: 'More for you' },
  },
  orvoWebViewAnimation: { title: 'Hang tight... we’ll be right with you' },
  vendra: {
    checkout: { success: 'Package changes confirmed' },
    basketBanner: {
      label: 'View Basket',
      basketBannerAccessibilityLabel: 'View Basket',
    },
    clickablePortfolio: {
      packageItemLabel: 'Enhance your viewing',
      defaultSubcopy: 'Already yours',
    },
    heroSlideVideo: {
      fallbackAccessibilityLabel: 'Video content not available',
      videoAccessibilityLabel: 'Video content',
    },
  },
  nativeProspect: {
    hardware: { accessibilityLabel: 'Orvo Tallis and Orvo Lumira hardware' },
    backButton: { accessibilityLabel: 'Back to previous' },
    getOrvoEntertainment: 'Get Orvo Entertainment',
    learnMoreButton: 'Learn More',
    learnMoreAbout: 'Learn more about',
    watchOn: 'Watch on',
    purchaseConfirmationToast:
      'Your order is with us, great choice. Restart the MyOrvo app to see your updated TV products.',
  },
  productDescription: { priceOption: 'Select this option' },
} as const;

export const nativeProspect = { orvoKids: 'Orvo Kids' } as const;

export const tvProductDescriptionScreen = { channelsTileTitle: 'See Channels' } as const;

export const channelListModal = { titleFallback: 'Channels' } as const;

export const gettingToKnowLumiraModal = {
  playlistsWebviewTitle: 'Playlists',
  faqWebviewTitle: '',
  helpWebviewTitle: '',
} as const;

export const productRecommendationTile = { suggestedForYou: 'Suggested for you' } as const;
