import { home } from 'config/copy/home';
import { ChevronLeft, ChevronRight, type IconDrawing } from 'design/icons';
import { Pressable } from 'design/press/Pressable';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { CarouselIndicator } from './CarouselIndicator';

type Props = {
  currentIndex: number;
  itemCount: number;
  showPrevNextButtons: boolean;
  handleNext: () => void;
  handlePrev: () => void;
};

export function CarouselFooter({ itemCount, handleNext, handlePrev, ...dots }: Props) {
  const styles = useThemedStyles(createStyles);
  const indicator = <CarouselIndicator {...dots} numItems={itemCount} />;

  if (!dots.showPrevNextButtons) return indicator;
  return (
    <View style={styles.row}>
      <Arrow
        Icon={ChevronLeft}
        label={home.hero.previousButton}
        onPress={handlePrev}
        testID="previous-image-button"
      />
      {indicator}
      <Arrow
        Icon={ChevronRight}
        label={home.hero.nextButton}
        onPress={handleNext}
        testID="next-image-button"
      />
    </View>
  );
}

type ArrowProps = { Icon: IconDrawing; label: string; onPress: () => void; testID: string };

function Arrow({ Icon, label, ...press }: ArrowProps) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  return (
    <Pressable
      {...press}
      accessibilityLabel={label}
      accessibilityRole="button"
      style={styles.arrow}
    >
      <Icon size={16} color={colors.grey70} />
    </Pressable>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { padding: spacing.m },
}));
