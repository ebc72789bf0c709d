import { links } from '../../../site/links';
import { link, page } from '../../editor';
import { legal } from './commonPods';

const shop = link.site(links.fullFibre.to);

export const gaming = page('zuviz3.broadband.gaming', {
  title: 'Gaming',
  pods: {
    '.hero': {
      heading: 'Never blame the lag again',
      body: 'Full Fibre keeps your ping low and your downloads short, whoever else is online at home.',
      picture: { picture: 'gameNightFilm', logo: 'gameNight' },
      buttons: { '.cta': ['Get Orvo Broadband', shop] },
    },
    '.sweatroom': {
      heading: 'The Sweat Room',
      sub_heading: 'Where our broadband goes to train',
      body: 'We play the year’s biggest games on our own network, **at the busiest hour of the night.** If a match stutters there, we fix it before it can stutter for you.',
      picture: { picture: 'sweatRoomFilm', logo: 'sweatRoom' },
    },
    '.guild': {
      heading: 'The Orvo Guild',
      sub_heading: 'Find your team',
      body: 'Weekly tournaments, coaching from people who play for a living, and friendly servers for beginners. It’s free with every package.',
      media: { '.image': 'gamingTeam' },
    },
    '.noroom': {
      heading: 'No room for abuse',
      sub_heading: 'Games are for everyone',
      body: 'Nobody should have to mute their microphone to feel safe. **Here’s what we’re doing about it,** and how you can help.',
      picture: { picture: 'fairPlayFilm', logo: 'fairPlay' },
      sections: {
        '.reality': {
          heading: 'The reality',
          body: 'Too many players leave a game they love because of what is said to them in it.',
        },
        '.ally': {
          heading: 'Be an ally',
          body: 'Speak up, report it, and check on your teammate afterwards. It takes a minute.',
        },
        '.equalopportunities': {
          heading: 'An equal chance',
          body: 'Half of the Guild’s coaching places go to women and girls.',
        },
      },
      buttons: { '.cta': ['Choose my speed', shop] },
    },
    '.faqs': {
      heading: 'Your questions',
      sections: [
        {
          heading: 'Which speed do I need?',
          body: '**Full Fibre 150** is plenty for playing. Go faster if you stream your games or hate waiting for updates.',
        },
        {
          heading: 'Cable or WiFi?',
          body: 'A cable gives the lowest ping. If you can’t run one, WiFi Ample lets you put your console first.',
        },
        {
          heading: 'Do you slow downloads at night?',
          body: 'Never. There are no limits and no slow lanes.',
        },
      ],
    },
    '.legal': legal('£'),
  },
});
