import { article, film, heading, label, picture, points } from '../../editor';

const colours = 'broadband_primary_gradient';

export const betterWifi = article('better-wifi', {
  title: 'Get better WiFi',
  pages: [
    [
      picture('wholeHome'),
      heading('Give your hub some air', colours),
      label('WiFi travels like light: the less that stands in its way, the further it goes.'),
      points(
        'Stand it **upright**, on a shelf or table',
        'Keep it out of cupboards',
        'Leave a metre between it and the TV',
      ),
    ],
    [
      picture('gaming'),
      heading('Plug in what stays put', colours),
      label(
        'Consoles and desktop computers are happiest on a cable. That leaves more WiFi for everything that moves.',
      ),
    ],
    [
      film('broadbandFilm', 'broadband'),
      heading('When in doubt, restart', colours),
      label(
        'Switch your hub off at the wall and count to ten. It wakes up on the quietest channel in your street.',
      ),
    ],
  ],
  buttons: [
    { tag: 'orvo.ux.user.hubs.entry.paragraph' },
    { tag: 'orvo.ux.user.vip.reward.action.call_us.entry.paragraph' },
  ],
});
