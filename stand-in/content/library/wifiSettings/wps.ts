import { page } from '../../editor';

export const connectWithWps = page('zuviz3.connectWithWpsArticle', {
  title: 'Connect with WPS',
  pods: {
    'zuviz3.connectWithWpsArticle': {
      body: 'Many printers and TVs can join your WiFi at the press of a button.',
      media: { '.wps': 'hubSpot' },
      // The app shows the icon of the WPS button between the first two sections.
      sections: [
        { body: 'Hold the WPS button' },
        { body: 'on your hub for three seconds, until its light blinks.', picture: 'wpsButton' },
        {
          body: 'Within two minutes, choose WPS on your device. When the light stops blinking, you’re connected.',
        },
      ],
    },
  },
});
