import { siteAddress } from './siteAddress';

export const vip = {
  title: 'Orvo VIP',
  buttonText: 'Find out more',
  unregistered: {
    heading: 'Welcome to Orvo VIP',
    bodyText: [
      'Over a million people can enjoy an Orvo VIP experience this year, and you could be one of them.',
      'Here in the My Orvo app you can pick up your welcome gift, a film from the Orvo Store, and see what else is on offer, from film premiere tickets and dinner with a star to the best Orvo tech.',
      'And the longer you stay, the better it gets.',
    ],
  },
  recurringRewardsCarouselHeader: 'Rewards On Repeat',
  everydaySavingsRewardsPromoCardHeader: 'Everyday Savings',
  personalisedRewardsCarouselHeader: 'Rewards For You',
  experienceRewardsCarouselHeader: 'Epic Experiences',
  orvoRewardsCarouselHeader: 'More From Orvo',
  entertainmentRewardsCarouselHeader: 'Extra Entertainment',
} as const;

export const joinVIP = {
  title: 'Orvo VIP',
  carouselData: [
    {
      title: 'Join Orvo VIP',
      body: "Orvo VIP is your free loyalty programme, with experiences from virtual meet and greets with the stars to workshops and kids' activities. Over a million people can enjoy one this year.",
      accessibilityHint: 'Slide 1 of 3. Swipe to view next slide',
    },
    {
      title: 'Your welcome gift is waiting for you',
      body: 'Grab some popcorn, fluff up the cushions and enjoy a movie night in on us with a free Orvo Store movie.',
      accessibilityHint: 'Slide 2 of 3. Swipe to view next slide',
    },
    {
      title: "There's plenty waiting for you",
      body: "And we're adding new exciting experiences.\nJoin Orvo VIP today.",
      accessibilityHint: 'Slide 3 of 3. Swipe back to view previous slide',
    },
  ],
  termsAndConditions: "Just tap 'Join in' to confirm you've read and agree to the ",
  termsAndConditionsLink: 'Terms and conditions.',
  button: 'Join in',
  checking: 'Checking…',
  failed: {
    title: 'We couldn’t confirm that you’ve joined Orvo VIP',
    body: 'Please try again in a moment.',
  },
} as const;

export const successVIP = {
  title: 'Orvo VIP',
  testID: 'vip-success-screen',
  primaryCTA: {
    text: 'View my rewards',
    testID: 'view-rewards-cta',
  },
  secondaryCTA: {
    text: "I'll do it later",
    testID: 'later-cta',
  },
} as const;

export const vipWelcome = {
  button: 'Go to My Account',
  buttonHint: 'Double tap to navigate to My Account screen',
} as const;

export const claimedReward = {
  unknown: {
    title: 'We couldn’t confirm your claim',
    body: 'Please check your rewards before you try again.',
  },
} as const;

export const vipRewardUnavailable = {
  title: "This reward isn't available",
  bodyText: "It may have ended. You'll find the latest rewards in the VIP tab.",
  buttonText: 'Go back',
} as const;

export const vipIneligibility = {
  title: "We're really sorry, but you can't join Orvo VIP right now.",
  body: 'It could be because:',
  bulletList: [
    "You're new to Orvo and your services aren't set up yet.",
    "Orvo VIP isn't available with your package.",
    "You're a Vivra customer, Orvo VIP's only available to Orvo customers.",
    "You're in your 31-day cancellation period.",
    'Your services are suspended due to a billing issue.',
  ],
  get link() {
    return `For more information visit ${siteAddress('/help/articles/orvo-vip-faqs')}`;
  },
} as const;
