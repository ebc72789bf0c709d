import { contentHero, film, heading, label, link, picture } from '../../editor';

export const orvoCinema = contentHero('orvo-cinema', {
  title: 'Orvo Cinema',
  pages: [
    [
      picture('space'),
      heading('The Long Way to Saturn'),
      label('One pilot, one stowaway and fuel for half the trip. **Showing now.**'),
    ],
    [
      film('mountainsFilm', 'mountains'),
      heading('Above the Treeline'),
      label(
        'Two sisters, their father’s map and a summer to finish his walk. **New this Friday.**',
      ),
    ],
  ],
  buttons: [
    {
      tag: 'orvo.ux.user.journey.action.go_to.entry.paragraph',
      text: 'Start watching',
      url: link.site('/watch/live-tv'),
      exitDialog: {
        title: 'Watch in your browser?',
        message: 'Films play on our website. The app will be here when the credits roll.',
        cancel_button_text: 'Not now',
        ok_button_text: 'Watch',
      },
    },
  ],
});
