import type { Link } from './blocks';

/** The targets that several pages link to. */
export const links = {
  help: {
    title: 'Help & support',
    text: 'Quick answers, day or night',
    to: '/help',
    picture: 'helpSpot',
  },
  bill: { title: 'Your bill', text: 'See it and download it', to: '/bill', picture: 'billSpot' },
  orders: {
    title: 'Your orders',
    text: 'See what happens next',
    to: '/myorders',
    picture: 'vanSpot',
  },
  broadbandHelp: {
    title: 'Broadband help',
    text: 'WiFi, speed and your hub',
    to: '/help/home/broadband',
    picture: 'wifiSpot',
  },
  tvHelp: {
    title: 'TV help',
    text: 'Picture, sound and PINs',
    to: '/help/home/orvo-tv',
    picture: 'tvSpot',
  },
  mobileHelp: {
    title: 'Mobile help',
    text: 'SIMs, data and roaming',
    to: '/help/home/orvo-mobile',
    picture: 'phoneSpot',
  },
  serviceStatus: {
    title: 'Service status',
    text: 'Check for problems in your area',
    to: '/help/servicestatus',
    picture: 'hubOnlineSpot',
  },
  wifiPassword: {
    title: 'Find or change your WiFi password',
    text: 'It takes about two minutes',
    to: '/help/articles/find-and-change-your-wireless-password',
    picture: 'keySpot',
  },
  betterWifi: {
    title: 'Get better WiFi',
    text: 'Small changes that go a long way',
    to: '/app/article?id=better-wifi',
    picture: 'hubSpot',
  },
  setUpHub: {
    title: 'Set up your new hub',
    text: 'The app shows you each step',
    to: '/app/broadband/setup/hub',
    picture: 'hubSpot',
  },
  setUpPod: {
    title: 'Set up a WiFi pod',
    text: 'Plug it in, and the app finds it',
    to: '/app/broadband/setup/extender',
    picture: 'podSpot',
  },
  speedGuide: {
    title: 'What’s a good speed?',
    text: 'See Linecheck’s guide',
    to: 'https://www.linecheck.example/guide',
    picture: 'speedSpot',
  },
  tvPin: {
    title: 'Change your TV PIN',
    text: 'Also if you’ve forgotten it',
    to: '/myaccount/tv/tv-pin',
    picture: 'padlockSpot',
  },
  tvTab: {
    title: 'Manage your TV package',
    text: 'Add or remove channels',
    to: '/app/tab/tv',
    picture: 'remoteSpot',
  },
  chat: {
    title: 'Chat with us',
    text: 'Write to a real person',
    to: '/help/chat',
    picture: 'agentSpot',
  },
  call: {
    title: 'Call 0808 157 0192',
    text: 'Free, every day from 8am to 9pm',
    to: 'tel:08081570192',
    picture: 'talkSpot',
    inIreland: {
      title: 'Call 020 913 0120',
      text: 'Every day from 8am to 9pm',
      to: 'tel:0209130120',
    },
  },
  movingHome: {
    title: 'Moving home',
    text: 'Take Orvo with you',
    to: '/app/journey?id=moving-home',
    picture: 'vanSpot',
  },
  community: {
    title: 'Ask the community',
    text: 'Tips from other customers',
    to: 'https://community.orvo.example/',
    picture: 'chatSpot',
  },
  smartTv: {
    title: 'Orvo Lumira',
    text: 'The TV with Orvo inside',
    to: '/lumira',
    picture: 'smartTv',
  },
  cinema: {
    title: 'Orvo Cinema',
    text: 'A premiere every Friday',
    to: '/shop/tv/cinema',
    picture: 'cinema',
  },
  fullFibre: {
    title: 'Full Fibre',
    text: 'Up to 900 Mb/s',
    to: '/shop/broadband',
    picture: 'speed',
  },
  mobileDeals: {
    title: 'SIM deals',
    text: 'Data that rolls over',
    to: '/shop/mobile/deals',
    picture: 'mobile',
  },
} satisfies Record<string, Link>;
