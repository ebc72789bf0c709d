import { eSim } from './eSim';

export const mobile = {
  title: 'Orvo Mobile',
  loading: 'Please wait, we are loading your mobile information now...',
  addSim: 'Add a SIM',
  addAnExtraSim: 'Add an extra SIM',
  dataRefresh: 'Your data refreshes in',
  day: 'day',
  days: 'days',
  moreForYou: 'More for you',
  helpAndSupportTile: { heading: 'Help & support' },
  simDataDialCarousel: {
    yourSim: 'Your SIM',
    yourSims: 'Your SIMs',
    itemCount: (place: number, total: number) => `Item ${place} of ${total}`,
    informationTile: 'Information tile: ',
    fallback: {
      title: 'Something went wrong',
      subtitle1: 'We are not able to show your data.',
      subtitle2: 'Please try restarting the app.',
    },
    simDataDial: { leftOf: 'left of', unlimited: 'Unlimited', unavailable: 'Not available' },
    simDataDialCard: {
      leftOf: 'left of',
      restrictedSim: 'restricted SIM',
      dataUnavailable: 'data not available',
      install: 'Install',
      eSim: 'eSIM',
      activate: 'Activate',
      sim: 'SIM',
      activateYourSim: 'Activate your SIM',
    },
  },
  prospect: {
    projectTandem: {
      getOrvoMobile: 'Get Orvo Mobile',
      mobileDeals: 'Mobile deals',
      mobileAccessories: 'Mobile accessories',
    },
  },
  productDeviceCarousel: {
    yourDevice: 'Your device',
    yourDevices: 'Your devices',
    devicePageTitle: 'Your Devices',
    yourDevicesUrl: '/hub/mobile/device/%%index%%/device',
    bannerSwapUrl: '/hub/mobile/device/%%index%%/my-swap',
  },
  stashpotRollData: {
    checking: 'We’re checking whether your data has moved. This can take a moment.',
    failed: (amount: string) =>
      `We couldn’t confirm your roll of ${amount}. Check your Stashpot before you try again.`,
    stashpotSavedData: {
      accessibilityLabel: (amount: string) => `${amount} saved in your stashpot`,
    },
    stepper: {
      decrementButtonAccessibilityLabel: (current: string, next: string, isDisabled: boolean) =>
        isDisabled
          ? `Current value is ${current} Decrement`
          : `Decrease the Stashpot roll data value from ${current} to ${next}`,
      incrementButtonAccessibilityLabel: (current: string, next: string, isDisabled: boolean) =>
        isDisabled
          ? `Current value is ${current} Increment`
          : `Increase the Stashpot roll data value from ${current} to ${next}`,
    },
  },
  eSim,
} as const;

export const stashpotRewards = {
  heading: ' Saved',
  subHeading: 'Stashpot Rewards',
  pageTitle: 'Orvo Stashpot',
  body: 'Exchange your spare data for savings on a range of rewards, from a shiny new phone to accessories, there is something for everyone',
} as const;

export const stashpotActivity = {
  title: 'Stashpot activity',
  button: 'View more',
  noActivityLabel: 'You have no Stashpot activity',
} as const;

export const chooseSimToConvert = { simTileHeading: 'Convert to eSIM' } as const;

export const chooseESimToActivate = { simTileHeading: 'Activate SIM' } as const;
