import type { PictureName } from '../../../pictures';
import { article, heading, label, link, page, picture, points } from '../../editor';

const guide = 'zuviz3.gettingToKnowOrvoLumira';

/**
 * Returns a button for each question. Its answer is either a path on the operator's site or the id
 * of an article.
 */
const questions = (answers: Record<string, string>) => ({
  buttons: Object.fromEntries(
    Object.entries(answers).map(([text, answer], index) => [
      `faq-point-${index + 1}`,
      answer.startsWith('/')
        ? { text, url: link.site(answer), description: 'webview' }
        : { text, url: answer, description: 'article' },
    ]),
  ),
});

export const lumiraGuide = page('zuviz3.homepage.gettingToKnowOrvoLumira', {
  title: 'Orvo Lumira',
  pods: {
    [`${guide}.header`]: {
      heading: 'Get to know Lumira',
      body: 'Live TV, box sets and all your apps, in a set that needs only a socket and your WiFi.',
      picture: { picture: 'smartTvWhiteFilm', logo: 'smartTvWhiteBanner' },
    },
    [`${guide}.plugPairPlay`]: {
      heading: 'Plug, pair, play',
      body: 'From the box to your first show in about ten minutes.',
      picture: 'oneCable',
      sections: {
        '.steps.1': 'Plug in the one cable',
        '.steps.2': 'Pair it with your WiFi',
        '.steps.3': 'Play whatever you fancy',
      },
    },
    [`${guide}.findItInAFlash`]: {
      heading: 'Find it in a flash',
      body: 'Hold the voice button and say a title, an actor or just a mood.',
      picture: 'voiceSearch',
    },
    [`${guide}.recordingsOnlyBetter`]: {
      heading: 'Recordings, only better',
      body: 'Press + on any show, and every episode joins your Playlist. It never fills up.',
      picture: 'playlists',
      buttons: { '.activeCTA': ['How Playlists work', link.site('/help/articles/playlists')] },
    },
    [`${guide}.startWatchingNow`]: {
      heading: 'Start watching now',
      picture: 'phoneSpot',
      sections: {
        '.preactive': {
          body: 'No need to wait for the van. Sign in to Orvo Go on your phone, and your channels are there already.',
        },
        '.active': {
          body: 'Take your TV with you. Sign in to Orvo Go on your phone, and carry on where you left off.',
        },
      },
    },
    [`${guide}.reviews`]: {
      sections: [
        {
          heading: 'The first TV we’ve tested that needs no soundbar.',
          sub_heading: 'The Gadget Post',
          picture: 'gadgetPostLogo',
        },
        {
          heading: 'So simple that nobody had to be shown twice.',
          sub_heading: 'Screen Weekly',
          picture: 'screenWeeklyLogo',
        },
      ],
    },
    [`${guide}.faqs`]: {
      heading: 'Your questions',
      sections: {
        '.preactive': questions({
          'When will it arrive?': '/myorders',
          'What happens on delivery day?': 'lumira-delivery',
          'Is my WiFi good enough?': 'better-wifi',
        }),
        '.active': questions({
          'How do I use my voice?': 'lumira-voice',
          'Where are my recordings?': '/help/articles/playlists',
          'Why does the picture pause?': 'better-wifi',
        }),
      },
      buttons: { '.more': ['More help', link.site('/help/home/orvo-tv')] },
    },
  },
});

const answer = (id: string, title: string, scene: PictureName, lead: string, ...steps: string[]) =>
  article(id, {
    title: 'Orvo Lumira',
    pages: [[picture(scene), heading(title, 'tv_primary_gradient'), label(lead), points(...steps)]],
  });

export const delivery = answer(
  'lumira-delivery',
  'On delivery day',
  'delivery',
  'We’ll text you a two-hour slot the evening before.',
  'Two of our team carry it to the room you choose',
  'They fit the stand and take the box away',
  'Have your WiFi password handy',
);

export const voice = answer(
  'lumira-voice',
  'Just ask',
  'voiceSearch',
  'Hold the voice button on your remote, speak, and let go.',
  '“Funny films” searches every app at once',
  '“Skip two minutes” jumps ahead',
  '“Subtitles on” does just that',
);
