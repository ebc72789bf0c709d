import { IconTitleSection } from 'design/cards';
import type { IconDrawing } from 'design/icons';
import { Text } from 'design/text';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import type { ComponentType } from 'react';
import { type ImageStyle, type StyleProp, View } from 'react-native';
import { RadioIndicator } from './RadioIndicator';

type Device<Status> = { icon: IconDrawing; status: Status };

export type RadioOptionTexts<Status> = {
  title: string;
  subtitle?: string;
  /** The key of a picture that `MediaImage` renders. */
  mediaKey?: string;
  /** A device icon with its status, shown instead of a picture. */
  iconConfig?: Device<Status>;
};

/**
 * The components that render an option's picture. The caller supplies them, because `design` has no
 * access to content and devices.
 */
export type RadioPictures<Status> = {
  MediaImage?: ComponentType<{ mediaKey: string; style: StyleProp<ImageStyle> }>;
  DeviceIcon?: ComponentType<Device<Status>>;
};

type Props<Status> = RadioOptionTexts<Status> &
  RadioPictures<Status> & { isSelected: boolean; isInError: boolean; isPII: boolean };

const LARGEST_FONT_SCALE_BESIDE_IMAGE = 1.8;

/** Renders the content of one option: the radio indicator, the picture and the text. */
export function RadioOption<Status>({
  title,
  subtitle,
  mediaKey,
  iconConfig,
  MediaImage,
  DeviceIcon,
  isSelected,
  isInError,
  isPII,
}: Props<Status>) {
  const { avatarSize } = useTheme();
  const fontScale = useFontScale();
  const styles = useThemedStyles(createStyles);

  const indicator = (
    <RadioIndicator
      isSelected={isSelected}
      isInError={isInError}
      isBesideImage={!!mediaKey && !iconConfig}
    />
  );

  if (iconConfig) {
    return (
      <View style={[styles.row, styles.plain]}>
        {indicator}
        <IconTitleSection
          title={title}
          subtitle={subtitle}
          icon={iconConfig.icon}
          iconWithStatus={DeviceIcon && <DeviceIcon {...iconConfig} />}
          isTitlePII={isPII}
          style={styles.texts}
        />
      </View>
    );
  }

  return (
    <View
      style={[
        styles.row,
        mediaKey ? styles.frame : styles.plain,
        mediaKey && isSelected && styles.selectedFrame,
      ]}
    >
      {indicator}
      {mediaKey && MediaImage && fontScale < LARGEST_FONT_SCALE_BESIDE_IMAGE && (
        <View style={styles.image} testID={mediaKey}>
          <MediaImage mediaKey={mediaKey} style={avatarSize.mediumLarge} />
        </View>
      )}
      <View style={styles.texts}>
        <Text type="body2" isPII={isPII}>
          {title}
        </Text>
        {isNotEmpty(subtitle) && (
          <Text type="body3" isPII={isPII}>
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

const createStyles = themed(({ borders, form: { radioList }, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  plain: { marginVertical: spacing.m },
  frame: {
    marginVertical: spacing.s,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
    borderWidth: spacing.xxs,
    borderRadius: borders.borderRadius.regular,
    borderColor: radioList.indicator.unselectedColor,
  },
  selectedFrame: { borderColor: radioList.indicator.selectedColor },
  image: { marginRight: spacing.m },
  texts: { flex: 1 },
}));
