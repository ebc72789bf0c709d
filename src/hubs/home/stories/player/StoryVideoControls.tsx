import { components } from 'config/copy/components';
import { Cross, Pause, Play } from 'design/icons';
import { elements } from 'helpers/analyticsKeys';
import { Platform } from 'react-native';
import { StoryButton } from './StoryButton';

const play = { Icon: Play, iconTestID: 'play-icon', analyticsElement: elements.play };
const pause = { Icon: Pause, iconTestID: 'pause-icon', analyticsElement: elements.pause };

type Props = { videoIsPaused: boolean; onTogglePause(): void; onDismiss(): void };

export const StoryVideoControls = ({ videoIsPaused, onTogglePause, onDismiss }: Props) => (
  <>
    <StoryButton
      // Remounts the button on phones, because they do not announce the new label otherwise. In
      // browsers, a remount would lose the focus.
      key={Platform.OS === 'web' ? undefined : String(videoIsPaused)}
      {...(videoIsPaused ? play : pause)}
      size={20}
      accessibilityLabel={components.stories.playPause(videoIsPaused)}
      onPress={onTogglePause}
      testID="story-play-pause-button"
    />
    <StoryButton
      Icon={Cross}
      accessibilityLabel={components.stories.close}
      analyticsElement={elements.cross}
      onPress={onDismiss}
      testID="story-dismiss-button"
    />
  </>
);
