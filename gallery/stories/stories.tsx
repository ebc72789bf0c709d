import { Asset } from 'expo-asset';
import { noop } from 'helpers/values';
import { StoryPlayer } from 'hubs/home/stories/player/StoryPlayer';
import type { StoryData } from 'hubs/home/stories/storyData';
import { StoryThumbnailCarousel } from 'hubs/home/stories/thumbnails/StoryThumbnailCarousel';
import { View } from 'react-native';
import lighthouseFilm from '../../stand-in/pictures/files/lighthouseFilm.mp4';
import lighthouse from '../../stand-in/pictures/files/lighthouseTall.webp';
import reef from '../../stand-in/pictures/files/reefTall.webp';

const fileOf = (file: number) => ({ url: Asset.fromModule(file).uri });

const drama: StoryData = {
  analyticsElement: 'drama',
  thumbnail: { name: 'New on TV', logo: fileOf(lighthouse) },
  channel: { name: 'Orvo One', logo: fileOf(lighthouse) },
  isViewed: false,
  segments: [
    {
      analyticsElement: 'last-keeper',
      media: fileOf(lighthouseFilm),
      overlayText: 'The Last Keeper: one light, one secret. Sundays at 9pm.',
      ctas: [],
    },
    { analyticsElement: 'lost', media: {}, overlayText: 'This film cannot be had.', ctas: [] },
  ],
};

const seen = {
  ...drama,
  analyticsElement: 'seen',
  thumbnail: { name: 'Wildlife', logo: fileOf(reef) },
  isViewed: true,
};
const bare = { ...drama, analyticsElement: 'bare', thumbnail: { name: 'No logo', logo: {} } };

export const Thumbnails = () => <StoryThumbnailCarousel stories={[drama, seen, bare]} />;

export const Player = () => (
  <View style={{ flex: 1, minHeight: 568 }}>
    <StoryPlayer
      story={drama}
      position={1}
      startsPaused
      canNavigate={() => true}
      onSegmentViewed={noop}
      onPassEnd={noop}
      onDismiss={noop}
    />
  </View>
);
