import { link, type PodDraft, page } from '../../editor';

const threePoints = (first: string, second: string, third: string) => ({
  'zuviz3.AdditionalSectionInfo.first': { body: first },
  'zuviz3.AdditionalSectionInfo.second': { body: second },
  'zuviz3.AdditionalSectionInfo.third': { body: third },
});

const placement = (picture: PodDraft['picture']): PodDraft => ({
  heading: 'Find your hub a good spot',
  sub_heading: 'The right place gives you the strongest signal.',
  picture,
  sections: threePoints(
    'Stand it upright on a table or shelf, not on the floor.',
    'Keep it in the open, not in a cupboard or behind the TV.',
    'Leave a metre between it and microwaves, mirrors and fish tanks.',
  ),
});

export const tips = page('zuviz3.hubOnboarding.Tips', {
  pods: {
    'zuviz3.hubonboarding.tips': placement('hubOnShelf'),
    'zuviz3.hubonboarding.placementTips.ztr40': placement('archedHubOnShelf'),
  },
});

export const previousSettings = page('zuviz3.hubOnboarding.previousSettings', {
  pods: {
    'zuviz3.hubonboarding.previousSettings.ztr40.pod': {
      heading: 'Your settings move with you',
      sub_heading: 'We’ll copy them from your old hub.',
      picture: 'settingsMove',
      sections: threePoints(
        'Your WiFi name and password stay the same.',
        'Your devices reconnect by themselves.',
        'Profiles and downtime carry on as before.',
      ),
    },
  },
});

/** The key of each picture is the key of the step that the picture opens. */
const whichSocket = (one: string, vertical: string, horizontal: string): PodDraft => ({
  heading: 'Which socket do you have?',
  sub_heading: 'Look for your main phone socket, usually near the front door.',
  media: {
    [one]: { picture: 'onePortSocket', caption: 'One port' },
    [vertical]: { picture: 'verticalPortsSocket', caption: 'Two ports, one above the other' },
    [horizontal]: { picture: 'horizontalPortsSocket', caption: 'Two ports, side by side' },
  },
  buttons: { help: ['I can’t find my socket', link.site('/help/articles/find-your-socket')] },
});

export const portSelection = page('zuviz3.hubOnboarding.portSelection', {
  pods: {
    'zuviz3.hubonboarding.portselection': whichSocket(
      'zuviz3.hubonboarding.oneport',
      'zuviz3.hubonboarding.twoportvertical',
      'zuviz3.hubonboarding.twoporthorizontal',
    ),
    'zuviz3.hubonboarding.portselection.sogeaa': whichSocket(
      'zuviz3.sogea.oneport.landline.step1',
      'zuviz3.sogea.twoverticalport.landline.step1',
      'zuviz3.sogea.twohorizontalport.landline.step1',
    ),
  },
});

export const findFibreBox = page('zuviz3.hubOnboarding.Landing', {
  pods: {
    'zuviz3.hubonboarding.landing.fttp': {
      heading: 'Find your fibre box',
      body: 'It’s a small white box on an inside wall, where the fibre enters your home.',
      picture: 'fibreBoxOnWall',
      sections: {
        'zuviz3.hubonboarding.landing.section.fttp': {
          body: 'Leave it switched on, and don’t unplug its thin cable.',
        },
      },
      buttons: { help: ['I can’t find it', link.site('/help/articles/find-your-socket')] },
    },
  },
});

export const landline = page('zuviz3.hubonboarding.uselandline', {
  pods: {
    'zuviz3.hubonboarding.uselandline': {
      heading: 'Do you use a landline?',
      body: 'If you have a home phone, we’ll show you where it plugs in too.',
      picture: 'landlineOnShelf',
      buttons: { yes: 'Yes', no: 'No' },
    },
  },
});
