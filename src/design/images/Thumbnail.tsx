import { type IconDrawing, ThemedIcon } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import type { ImageStyle } from 'expo-image';
import { type ContentAsset, Image } from './Image';

type Props = {
  media?: ContentAsset;
  /** Shown if there is no media. */
  icon?: IconDrawing;
  iconSize?: number;
  isScalable?: boolean;
  imageStyle?: ImageStyle;
  testID?: string;
};

/** Renders the small picture of a list row. */
export function Thumbnail({
  media,
  icon,
  iconSize = 24,
  isScalable = false,
  imageStyle,
  testID,
}: Props) {
  const { box } = useThemedStyles(createStyles);
  if (media) {
    const style = [box, imageStyle];
    return (
      <Image
        asset={media}
        caption={media.altText}
        containerStyle={style}
        fallbackStyles={style}
        imageStyle={style}
        testID={testID}
      />
    );
  }
  return icon && <ThemedIcon Icon={icon} size={iconSize} isScalable={isScalable} testID={testID} />;
}

const createStyles = themed(({ spacing }) => ({
  box: { flex: 0, flexBasis: 'auto', width: 40, height: 40, borderRadius: spacing.xs },
}));
