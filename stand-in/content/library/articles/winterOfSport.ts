import { campaign, divider, heading, label, link, picture, points, smallPrint } from '../../editor';

export const winterOfSport = campaign('winter-of-sport', {
  title: 'A winter of sport',
  pages: [
    [
      picture('stadium'),
      heading('The best seat in the house', 'tv_primary_gradient'),
      label('Over 200 live matches between now and spring, and not one queue for a pie.'),
    ],
    [
      picture('sports'),
      heading('Dates for the diary', 'tv_primary_gradient'),
      points(
        '**Saturdays:** Saturday Kick-Off, from noon',
        '**January:** the Northern Masters darts',
        '**March:** the Harbour Gold Cup',
      ),
      divider,
      smallPrint('Needs Orvo Sports. Fixtures can change.'),
    ],
  ],
  buttons: [
    {
      tag: 'orvo.ux.user.campaign.action.find_out_more.entry.paragraph',
      text: 'Meet Orvo Lumira',
      url: link.site('/lumira'),
    },
    {
      tag: 'orvo.ux.user.campaign.action.go_to.entry.paragraph',
      text: 'Watch on the web',
      url: link.site('/watch/live-tv'),
    },
  ],
});
