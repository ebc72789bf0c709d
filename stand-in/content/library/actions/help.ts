import { actions, opens } from '../../editor';

export const help = actions({
  'get-help': ['Get help', opens.inApp('/help')],
  'ask-the-community': [
    'Ask the community',
    opens.inBrowser('https://community.orvo.example/', {
      title: 'Visit the Orvo Community?',
      message: 'It opens in your browser.',
      cancel_button_text: 'Stay here',
      ok_button_text: 'Visit',
    }),
  ],
  'better-wifi': ['Get more from your WiFi', opens.article('better-wifi')],
  'moving-home': ['Take Orvo to your new home', opens.journey('moving-home')],
  // The app opens its own set-up screens for this address.
  'set-up-hub': ['Set up your hub', opens.inBrowser('/app/broadband/setup/hub')],
  // Deliberately has no target, to show how the app handles such an action.
  'refer-a-friend': ['Refer a friend'],
});
