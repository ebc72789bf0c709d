export const logMessages = {
  vantor: {
    resolverError:
      'Vantor request succeeded but an error occurred resolving all or part of this operation',
    error: 'Errors occurred during GQL request',
    axiosTimeoutError: 'Vantor request exceeded its time-out',
    unauthenticatedError: 'Vantor invalid unauthenticated user call',
    axiosError: 'Vantor request failed with a 4xx or 5xx HTTP status',
    unknownError: 'Vantor request failed, reason unknown',
    operationNameNotFound: 'Operation name not found',
  },
  vip: { heroLoadingError: 'VIP Hero Carousel failed to load slides' },
  hubs: {
    rapidTabSwitch: (previousHub: string, newHub: string) =>
      `User switched from ${previousHub} to ${newHub} in under 2 seconds`,
  },
  partyIdAccountLinking: {
    message: (screenName: string) => `Party ID Account Linking ${screenName} rendered`,
    dismiss: 'User has dismissed the Party ID Account Linking flow',
  },
  customerOffersCarousel: {
    chipRender: {
      message: (count: number) => `Customer Offers Carousel - ${count} Chips rendered`,
      componentName: (prefix: string) => `${prefix}-chips`,
    },
    chipPress: {
      message: (chipState: string) =>
        `Customer Offers Carousel - Filter Chip '${chipState}' pressed`,
      componentName: (prefix: string, chipState: string) => `${prefix}-chip-${chipState}`,
    },
    tileRender: {
      message: (count: number) => `Customer Offers Carousel - ${count} Tiles rendered`,
      componentName: (prefix: string, chip: string) => `${prefix}-chip-${chip}-tiles`,
    },
    tilePress: {
      message: (element: string) => `Customer Offers Carousel - Tile ${element} pressed`,
    },
  },
  stashpotRollData: {
    noEligiblePlans: 'Stashpot Roll Data Modal - No Eligible Plans Available',
    noAvailableIncrements: 'Stashpot Roll Data Modal - No Stepper Increments Available',
    unableToRoll: 'Stashpot Roll Data Modal - User unable to roll data',
    unableToViewRollScreen: 'Stashpot Roll Data Modal - User unable to view roll screen',
  },
  eSimInstallation: {
    deviceUnsupported: 'Device does not support eSim',
    androidResolvableError: 'eSim installation user resolvable error',
    eSimInstallationAttempt: 'eSim installation attempt',
    success: 'eSim installation successful',
    cancel: 'eSim installation cancelled',
    failure: 'eSim installation failed',
  },
  deepLink: {
    vipRewardUrlError: (url: string) => `Url provided from context: "${url}" is invalid format`,
  },
} as const;
