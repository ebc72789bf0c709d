import { smartHomeRange } from '../../../shop/smartHomeRange';
import { link, page } from '../../editor';
import { policyTile } from './insurance';

const shop = link.site('/protect/smart-home-devices');

export const prospect = page('zuviz3.smartHome.prospect', {
  title: 'Smart Home',
  pods: {
    '.hero': {
      title: 'Meet Smart Home',
      heading: 'Meet Orvo Smart Home',
      body: 'Cameras, doorbells and sensors that keep watch. From £2 a month.',
      picture: 'smartHome',
      buttons: { '.shop': ['Get started', shop] },
    },
    '.orvoProtectTile': { ...policyTile, heading: 'Your home is covered' },
    '.carousel': {
      heading: 'Your home, but smarter',
      sections: [
        {
          heading: 'Never miss a knock',
          body: 'Tell the courier where to leave it, even from the beach.',
          picture: 'atTheDoor',
        },
        {
          heading: 'Look in on the cat',
          body: 'Find out who really sleeps on the sofa all day.',
          picture: 'catOnCamera',
        },
        {
          heading: 'Catch a leak early',
          body: 'Get an alert while it’s still a job for a towel.',
          picture: 'leakFound',
        },
        {
          heading: 'Sleep soundly',
          body: 'Check that every door is shut without leaving your bed.',
          picture: 'watchAtNight',
        },
      ],
    },
    '.descriptionList': {
      heading: 'Why Orvo Smart Home?',
      sections: [
        {
          heading: 'Private by design',
          sub_heading: 'Your clips are encrypted, and only you choose who sees them.',
          icon: { name: 'lockShutLinear' },
        },
        {
          heading: 'Guaranteed for as long as you stay',
          sub_heading: 'If a device ever stops working, we’ll send you a new one for free.',
          icon: { name: 'shieldLinear' },
        },
        {
          heading: 'Help when you want it',
          sub_heading: 'Set-up takes minutes, and we’re here every day if you get stuck.',
          icon: { name: 'questionCircleLinear' },
        },
      ],
    },
    '.expandSmartHome': {
      heading: 'The range',
      sub_heading: 'Start with just one',
      body: 'Every device works with any home WiFi, and they all share one app.',
      buttons: { '.shop': ['Explore devices', shop] },
      sections: smartHomeRange.map(({ name, does, monthly, picture }) => ({
        heading: name,
        sub_heading: `${does} £${monthly} a month.`,
        picture: `${picture}Product` as const,
      })),
    },
  },
});
