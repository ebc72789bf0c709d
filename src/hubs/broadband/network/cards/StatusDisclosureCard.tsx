import type { IconDrawing } from 'design/icons';
import { labelOnPhones, Text, VisuallyHidden } from 'design/text';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import type { Status } from '../model';
import { IconWithStatus } from '../status';
import { RowCard, type RowCardProps } from './RowCard';

type Props = Omit<RowCardProps, 'picture' | 'children' | 'accessibilityLabel'> & {
  icon?: IconDrawing;
  status?: Status;
  /** What the status dot shows and the subtitle does not say, for screen readers. */
  spokenStatus?: string;
  title: string;
  isTitlePII?: boolean;
  subtitle?: string;
  maxFontSizeMultiplier?: number;
  /** From this font scale on, the icon is hidden to make room for the text. */
  showIconUntilFontScale?: number;
};

/** Renders a hub, pod or device of a list, with its status. */
export function StatusDisclosureCard({
  icon,
  status,
  spokenStatus = '',
  title,
  isTitlePII = false,
  subtitle = '',
  maxFontSizeMultiplier,
  showIconUntilFontScale = 1.5,
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  const hasRoomForIcon = useFontScale() < showIconUntilFontScale;

  return (
    <RowCard
      {...card}
      accessibilityLabel={labelOnPhones(
        `${title}. ${subtitle}${spokenStatus && `. ${spokenStatus}`}`,
      )}
      picture={
        icon && hasRoomForIcon && <IconWithStatus icon={icon} iconSize={40} status={status} />
      }
    >
      <Text type="body1" isPII={isTitlePII} maxFontSizeMultiplier={maxFontSizeMultiplier}>
        {title}
      </Text>
      {!!subtitle && (
        <Text
          type="body3"
          style={styles.subtitle}
          // A device's subtitle may contain the name of its schedule.
          isPII={isTitlePII}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          testID={`status-${status}`}
        >
          {subtitle}
        </Text>
      )}
      <VisuallyHidden>{spokenStatus}</VisuallyHidden>
    </RowCard>
  );
}

const createStyles = themed(({ spacing }) => ({ subtitle: { marginTop: spacing.xxs } }));
