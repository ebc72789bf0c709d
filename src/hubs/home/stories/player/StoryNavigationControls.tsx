import { components } from 'config/copy/components';
import { ChevronLeft, ChevronRight } from 'design/icons';
import { LoadingSpinner } from 'design/spinners';
import { themed, useTheme, useThemedStyles, useWindowSize } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { StoryButton } from './StoryButton';

type Props = { onPrevious(): void; onNext(): void; isBuffering: boolean };

export function StoryNavigationControls({ onPrevious, onNext, isBuffering }: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { height } = useWindowSize();

  return (
    <View style={[styles.row, { top: height / 2 - 42 }]}>
      <StoryButton
        Icon={ChevronLeft}
        accessibilityLabel={components.stories.previous}
        analyticsElement={elements.back}
        onPress={onPrevious}
        testID="story-previous-button"
      />
      {isBuffering && <LoadingSpinner color={colors.white} />}
      <StoryButton
        Icon={ChevronRight}
        accessibilityLabel={components.stories.next}
        analyticsElement={elements.next}
        onPress={onNext}
        testID="story-next-button"
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    position: 'absolute',
    left: spacing.ssm,
    right: spacing.ssm,
    height: 84,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
}));
