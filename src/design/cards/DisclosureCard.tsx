import { ChevronRight } from 'design/icons';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { Card, type CardProps } from './Card';
import { IconTitleSection, type IconTitleSectionProps } from './IconTitleSection';

type Props = Pick<CardProps, 'onPress' | 'gradientStyle' | 'style' | 'analyticsElement'> &
  Pick<
    IconTitleSectionProps,
    'title' | 'titleType' | 'subtitle' | 'subtitleColor' | 'icon' | 'iconSize' | 'image'
  > & {
    maxFontSizeMultiplier?: number;
    /** From this font scale on, the icon and image are hidden to leave room for the text. */
    showIconUntilFontScale?: number;
    testID?: string;
  };

/** Renders a card with a chevron that opens another screen. */
export function DisclosureCard({
  onPress,
  gradientStyle,
  style,
  analyticsElement,
  icon,
  image,
  maxFontSizeMultiplier = 2,
  showIconUntilFontScale = 1.5,
  testID = 'DisclosureCard',
  ...titles
}: Props) {
  const styles = useThemedStyles(createStyles);
  const hasRoomForIcon = useFontScale() < showIconUntilFontScale;

  return (
    <Card
      onPress={onPress}
      gradientStyle={gradientStyle}
      style={style}
      noPadding
      analyticsElement={analyticsElement}
      testID={testID}
    >
      <IconTitleSection
        {...titles}
        style={styles.row}
        icon={hasRoomForIcon ? icon : undefined}
        image={hasRoomForIcon && image}
        disclosureIcon={ChevronRight}
        chevronSize={32}
        chevronState="default"
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        titleTestID={`${testID}-title`}
        subtitleTestID={`${testID}-subtitle`}
        iconTestID={`${testID}-icon`}
      />
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({ row: { padding: spacing.m } }));
