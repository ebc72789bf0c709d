import type { IconDrawing } from 'design/icons';
import { type ContentAsset, Thumbnail } from 'design/images';
import { Markdown } from 'design/markdown';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

/** If both are set, `media` is shown instead of `icon`. */
type Picture = {
  media?: ContentAsset;
  icon?: IconDrawing;
  iconSize?: number;
  isScalable?: boolean;
};

export type DescriptionItem = Picture & {
  /** Rendered as markdown. */
  heading?: string;
  subHeading?: string;
  /** Not shown in the list, because the page shows all disclaimers together. */
  disclaimer?: string;
  uid?: string;
};

export type DescriptionStyles = {
  descriptionHeadingStyle?: StyleProp<TextStyle>;
  descriptionSubHeadingStyle?: StyleProp<TextStyle>;
  iconContainerStyles?: StyleProp<ViewStyle>;
};

type Props = Omit<DescriptionItem, 'disclaimer' | 'uid'> & DescriptionStyles & { testID: string };

export function DescriptionListItem({
  heading,
  subHeading,
  descriptionHeadingStyle,
  descriptionSubHeadingStyle,
  iconContainerStyles,
  testID,
  ...picture
}: Props) {
  const styles = useThemedStyles(createStyles);
  const alignSelf = isNotEmpty(subHeading) ? 'flex-start' : 'center';

  return (
    <View style={styles.row} testID={`${testID}-container`}>
      {!!(picture.media || picture.icon) && (
        <View style={[{ alignSelf }, iconContainerStyles]}>
          <ItemThumbnail {...picture} testID={testID} />
        </View>
      )}
      <View style={styles.texts}>
        {isNotEmpty(heading) && (
          <Markdown
            additionalStyles={[styles.heading, descriptionHeadingStyle]}
            additionalContainerStyles={styles.flush}
            importantForAccessibility="yes"
            testID={`${testID}-heading`}
          >
            {heading}
          </Markdown>
        )}
        {isNotEmpty(subHeading) && (
          <Text type="body2" style={descriptionSubHeadingStyle} testID={`${testID}-subheading`}>
            {subHeading}
          </Text>
        )}
      </View>
    </View>
  );
}

const ItemThumbnail = ({ testID, ...picture }: Picture & { testID: string }) => (
  <View testID={`${testID}-${picture.media ? 'image' : 'icon'}-container`}>
    <Thumbnail {...picture} />
  </View>
);

const createStyles = themed(({ spacing, textVariants }) => ({
  row: { flexDirection: 'row', gap: spacing.sm, marginVertical: spacing.s },
  texts: { flex: 1, justifyContent: 'center' },
  heading: { ...textVariants.body1Secondary, marginTop: 0, marginBottom: 0 },
  flush: { margin: 0 },
}));
