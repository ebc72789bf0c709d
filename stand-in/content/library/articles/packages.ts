import { heading, label, picture, points, tvPackage } from '../../editor';

export const sovrel = tvPackage(['TV_ORVO_SOVREL', 'ZELT_TV_ORVO_SOVREL', 'TV_ORVO_SOVREL_ROI'], {
  title: 'Orvo Sovrel',
  picture: 'lighthouse',
  pages: [
    [
      picture('lighthouse'),
      heading('Stories worth staying in for', 'tv_primary_gradient'),
      label('Our own drama, comedy and documentaries, live and on demand.'),
      points(
        'Over 100 channels and 500 box sets',
        'Every series of *The Last Keeper*',
        'Downloads for the train',
      ),
    ],
  ],
  buttons: [{ tag: 'orvo.ux.user.customer_hub.tv.entry.paragraph' }],
});
