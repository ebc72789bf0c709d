import { useNavigation } from '@react-navigation/native';
import { home } from 'config/copy/home';
import { BasicCarousel } from 'design/lists';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import type { StoryData } from '../storyData';
import { StoryThumbnail } from './StoryThumbnail';
import { StoryThumbnailImageState } from './StoryThumbnailImage';

const { Seen, Unseen } = StoryThumbnailImageState;

/** Shows the stories in a row. A press opens the player with that story. */
export function StoryThumbnailCarousel({ stories }: { stories: readonly StoryData[] }) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();

  return (
    <Section name={sections.story}>
      <View style={styles.row} testID="stories-carousel">
        <BasicCarousel
          items={stories}
          customKeyExtractor={({ analyticsElement }) => analyticsElement}
          renderItem={({ item: { thumbnail, isViewed, ...story }, index }) => {
            const state = isViewed ? Seen : Unseen;
            return (
              <StoryThumbnail
                story={thumbnail}
                state={state}
                analyticsElement={story.analyticsElement}
                analyticsPosition={index + 1}
                accessibilityLabel={home.carousels.stories.accessibilityLabel(
                  thumbnail.name,
                  state,
                )}
                accessibilityHint={story.accessibilityHint}
                onPress={() => navigation.navigate(ScreenNames.STORY_SCREEN, { index })}
              />
            );
          }}
        />
      </View>
    </Section>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { marginHorizontal: spacing.l, marginBottom: spacing.m },
}));
