import { contentHeader, heading, label, link, picture } from '../../editor';

export const showAround = {
  text: 'Show me around',
  url: link.to('CMS_SIMPLE_CONTENT_NAVIGATOR', 'CMS_SIMPLE_CONTENT_MODAL', {
    pageVariant: 'zuviz3.welcome',
    pod: '.information',
    isFirstScreen: true,
  }),
};

export const british = contentHeader('default', {
  sections: [
    picture('livingRoom'),
    heading('All your Orvo, in one place'),
    label('Check a bill, find an answer or treat yourself, all before the kettle boils.'),
  ],
  button: showAround,
});

export const irish = contentHeader('default_roi', {
  sections: [
    picture('lighthouse'),
    heading('Fáilte to My Orvo'),
    label('All you have with us in one place, from Malin Head to Mizen.'),
  ],
  button: showAround,
});

/** For customers who have Orvo Cinema. Personalisation selects it. */
export const cinema = contentHeader('cinema_season', {
  sections: [
    picture('cinema'),
    heading('Film night is sorted'),
    label('A new premiere every Friday, and a thousand favourites in between.'),
  ],
  button: { text: 'See what’s showing', url: link.push('DYNAMIC_HERO', { id: 'orvo-cinema' }) },
});
