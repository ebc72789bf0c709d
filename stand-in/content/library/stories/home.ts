import { storyGroup } from '../../editor';

export const homeStories = storyGroup('story-groups', {
  'new-on-tv': {
    title: 'New on TV',
    picture: 'spaceTall',
    channel: ['Orvo One', 'tvSpot'],
    segments: {
      'last-keeper': ['lighthouseFilm', 'The Last Keeper: one light, one secret. Sundays at 9pm.'],
      'far-orbit': ['spaceFilm', 'Far Orbit is back. The whole new series lands on Friday.'],
    },
  },
  'match-day': {
    title: 'Match day',
    picture: 'stadiumTall',
    channel: ['Orvo Sports', 'footballSpot'],
    segments: {
      derby: ['stadiumFilm', 'Derby day, under the lights. Live on Saturday from 5pm.'],
    },
  },
  'wifi-tips': {
    title: 'WiFi tips',
    picture: 'wholeHomeTall',
    channel: ['Orvo Broadband', 'wifiSpot'],
    segments: {
      'hub-in-the-open': [
        'wholeHomeFilm',
        'Keep your hub off the floor and out in the open. Every room will thank you.',
      ],
      'teatime-pause': [
        'familyFilm',
        'Tea’s ready? Pause everyone’s screens from the Broadband tab.',
      ],
    },
  },
  'your-rewards': {
    title: 'Rewards',
    picture: 'rewardsTall',
    channel: ['Orvo VIP', 'crownSpot'],
    segments: {
      'new-rewards': [
        'rewardsFilm',
        'This month’s rewards are in. The longer you stay, the better.',
      ],
      'cinema-for-two': ['cinemaFilm', 'Two cinema tickets every month. The popcorn is up to you.'],
    },
  },
  wildlife: {
    title: 'Wildlife',
    picture: 'reefTall',
    channel: ['Orvo Wildlife', 'playSpot'],
    segments: {
      'reef-diaries': ['reefFilm', 'Reef Diaries: a year in the busiest town under the sea.'],
    },
  },
});
