import type { PictureName } from '../../../pictures';
import { link, page } from '../../editor';
import { packCards, reasonsToBuy } from './packs';
import { getTv } from './shows';

const reason = (icon: PictureName, body: string) => ({
  body,
  media: { 'zuviz3.TvProspectNative.Rtbs.Icon': icon },
});

export const landing = page('zuviz3.TvProspectNative', (edition) => ({
  title: 'TV',
  pods: {
    '.halfAndHalfHero': {
      heading: 'Stories worth staying in for',
      media: ['lastKeeperPoster', 'farOrbitPoster'],
    },
    '.hero': {
      sub_heading: `Orvo Entertainment and Netflix together, on a new TV from ${edition.local('£14', '€14')} a month.`,
      buttons: { '.cta2': 'Already have Netflix?', ...getTv },
    },
    '.Rtbs': {
      sections: [
        reason('wifiSpot', '**No dish, no engineer.** It all comes over your WiFi.'),
        reason(
          'searchSpot',
          '**One search for everything.** Our shows and your apps, side by side.',
        ),
        reason('calendarSpot', '**31 days to change your mind.** Send it back for free.'),
      ],
    },
    '.orvoEntertainment': {
      heading: 'Always included',
      sub_heading: 'The best of Orvo, and Netflix too',
      body: 'Over 100 channels, 500 box sets and all of Netflix, on one bill.',
      media: { '.banner': 'showsBanner', '.logo': 'basePackLogo' },
      buttons: { '.cta': 'Find out more' },
    },
    '.AdditionalContentCards': {
      heading: 'Make it yours',
      sub_heading: 'Add a pack now or later, and drop it when you like.',
      sections: packCards(edition),
      buttons: getTv,
    },
  },
}));

export const entertainment = page('zuviz3.TvProspectNative.OrvoEntertainmentScreen', {
  title: 'Orvo Entertainment',
  pods: {
    '.hero': { picture: 'showsWall' },
    '.pod': {
      sections: {
        '.section': {
          heading: 'Something on for everyone',
          body: 'Our own drama, comedy and documentaries, live and on demand, with Netflix built in.',
          sub_heading: 'What you get',
          highlight: 'A few of your channels',
          media: {
            '.Icon': 'basePackLogo',
            '.banner': 'entertainmentChannels',
            ...reasonsToBuy({
              tvSpot: 'Over 100 channels, all in HD',
              playSpot: '500 box sets, from the first episode',
              clockSpot: 'Pause, rewind or restart live TV',
              phoneSpot: 'Downloads for the train',
            }),
          },
        },
      },
      buttons: getTv,
    },
  },
});

export const orvoAndNetflix = page('zuviz3.tvProspectNativeOrvoAndNetflix', {
  title: 'Orvo and Netflix',
  pods: {
    '.pod': {
      heading: 'Bring your Netflix with you',
      sub_heading: 'It’s part of Orvo Entertainment, so you can stop paying for it separately.',
      media: { '.banner': 'linkAccounts' },
      sections: [
        'Keep your profiles, your list and your place in every show',
        'Pay for both on one bill',
        'Search Netflix and Orvo at the same time',
        'Link your account in two minutes',
      ],
      buttons: getTv,
    },
  },
});

export const hardware = page('zuviz3.TvProspectNative.TVProspectHardware', ({ local }) => ({
  title: 'Get Orvo TV',
  pods: {
    '.Header': {
      heading: 'Two ways to watch.',
      sub_heading: 'No dish needed.',
      body: 'Get a new TV, or keep yours.',
    },
    '.devicesSegment': {
      sections: {
        '.lumira': {
          heading: 'Orvo Lumira',
          sub_heading: `The TV with Orvo inside, from ${local('£14', '€14')} a month.`,
          media: [
            'smartTv',
            { picture: 'tvSpot', caption: 'Vivid 4K picture' },
            { picture: 'speakerSpot', caption: 'Cinema sound' },
            { picture: 'vanSpot', caption: 'Delivered for free' },
          ],
          buttons: {
            '.more': ['Learn more', link.site(local('/lumira/features', '/ie/lumira/features'))],
            '.buy': ['Buy now', link.site(local('/lumira', '/ie/lumira'))],
          },
        },
        '.tallis': {
          heading: 'Orvo Tallis',
          sub_heading: `A small puck for the TV you have, for ${local('£5', '€5')} a month.`,
          media: [
            'streaming',
            { picture: 'cableSpot', caption: 'Plugs into any TV' },
            { picture: 'remoteSpot', caption: 'A remote that listens' },
            { picture: 'parcelSpot', caption: 'Arrives tomorrow' },
          ],
          buttons: {
            '.more': ['Learn more', link.site('/tv/tallis/features')],
            '.buy': ['Buy now', link.site('/tv/tallis')],
          },
        },
      },
    },
  },
}));
