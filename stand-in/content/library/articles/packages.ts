import { heading, label, picture, points, tvPackage } from '../../editor';

export const basePack = tvPackage(['TV_ORVO_SOVREL', 'ZELT_TV_ORVO_SOVREL', 'TV_ORVO_SOVREL_ROI'], {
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

export const sports = tvPackage(['SP_COMP_ALL', 'ZELT_SP_COMP_ALL', 'SP_COMP_ALL_ROI'], {
  title: 'Orvo Sports',
  picture: 'stadium',
  pages: [
    [
      picture('stadium'),
      heading('Never miss a minute', 'tv_primary_gradient'),
      label('Six channels of live sport, from the league to the last lap.'),
      points('Over 200 live league games a season', 'Every race weekend', 'Golf and tennis majors'),
    ],
  ],
});

export const kids = tvPackage(['TV_KIDS', 'ZELT_TV_KIDS', 'TV_KIDS_ROI'], {
  title: 'Orvo Kids',
  picture: 'cartoons',
  pages: [
    [
      picture('cartoons'),
      heading('Just for them', 'tv_primary_gradient'),
      label('Thousands of episodes, and no adverts.'),
      points('Shows sorted by age', 'A safe mode behind your PIN', 'Stories for bedtime'),
    ],
  ],
});

export const hdBox = tvPackage(['STB_IPBOX_INSTALLED', 'STB_IPBOX_DELIVERED'], {
  title: 'Orvo HD box',
  picture: 'satelliteBox',
  pages: [
    [
      picture('satelliteBox'),
      heading('Your Orvo HD box', 'tv_primary_gradient'),
      label('Pause, rewind and record live TV.'),
      points(
        'Room for 60 hours in HD',
        'Records two shows at once',
        'Join it to your WiFi for box sets',
      ),
    ],
  ],
});
