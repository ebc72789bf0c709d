import { contentHeader, heading, label, link, picture, publish, videoOf } from '../../editor';

export const onItsWay = contentHeader('zelt_preactive', {
  sections: [
    // The app replaces this picture with a film of the TV set in the customer's colour.
    picture('smartTvWhite'),
    heading('Get ready for your Lumira', 'zelt_primary_gradient'),
    label('Clear a spot near a socket and have your WiFi password handy. We’ll do the rest.'),
  ],
  button: { url: link.site('/lumira') },
});

/** For customers who are already watching. Personalisation selects it. */
export const getToKnow = contentHeader('lumira_guide', {
  sections: [
    picture('voiceSearch'),
    heading('Your Lumira can do more', 'zelt_primary_gradient'),
    label('Ask for a film by name, build a Playlist, or take your TV with you.'),
  ],
  button: {
    text: 'Show me how',
    url: link.to('MODAL_NAVIGATOR', 'GET_TO_KNOW_LUMIRA_MODAL', { activeLumiraCustomer: true }),
  },
});

const sets = {
  white: 'smartTvWhite',
  black: 'smartTvBlack',
  blue: 'smartTv',
  green: 'smartTvGreen',
  pink: 'smartTvPink',
} as const;

const inTheBackground = { autoplay: true, looping: true, show_controls: false };

export const films = Object.entries(sets).map(([colour, set]) =>
  publish('heroMedia', {
    orvo_id: `zuviz3_zelt_content_header_${colour}`,
    media: [{ video: videoOf(`${set}Film`, `${set}Banner`, inTheBackground) }],
  }),
);
