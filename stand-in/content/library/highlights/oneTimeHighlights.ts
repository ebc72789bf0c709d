import { page } from '../../editor';

const assistant = { 'orvo-bot-assistant': 'robotAvatar' } as const;

/** The highlights that the remote setting "one_time_highlight" can refer to by key. */
export const oneTimeHighlights = page('zuviz3.oneTimeHighlights', {
  pods: {
    renameDevice: {
      heading: 'Name your devices',
      body: 'Not sure whose phone is whose? Give each device on your WiFi a name that you’ll recognise.',
      media: assistant,
      buttons: { 'show-me-how': 'Show me how', dismiss: 'Not now' },
      sections: [
        {
          heading: 'Pick a device',
          body: 'Open Broadband and choose anything that’s on your WiFi.',
          media: ['wholeHome', 'devicesSpot'],
        },
        {
          heading: 'Make it yours',
          body: 'Tap the pencil and type a name. “Kitchen tablet” is easier to find at teatime.',
          media: ['family', 'successSpot'],
          buttons: { cta: 'Got it' },
        },
      ],
    },
    suggestedUpgrade: {
      heading: 'A new version is here',
      body: 'The latest My Orvo is quicker and fixes a few niggles. Updating takes about a minute.',
      media: assistant,
      buttons: { 'show-me-how': 'Update now', dismiss: 'Not now' },
    },
  },
});
