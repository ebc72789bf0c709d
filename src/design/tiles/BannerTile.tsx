import { Card, type CardProps, CardTopBar } from 'design/cards';
import { type IconDrawing, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { palette, themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = Pick<CardProps, 'gradientStyle' | 'onPress' | 'analyticsElement' | 'testID'> & {
  icon?: IconDrawing;
  heading: string;
  subheading: string;
  body: string;
};

/** Renders a short message below a bar that names its topic. */
export function BannerTile({
  icon,
  heading,
  subheading,
  body,
  gradientStyle = 'orvoPrimaryGradient',
  testID = 'banner-tile',
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Card
      {...card}
      accessibilityRole="button"
      gradientStyle={gradientStyle}
      noPadding
      topBar={
        <CardTopBar
          icon={icon && <ThemedIcon Icon={icon} size={22} />}
          textContent={heading}
          containerStyle={styles.topBar}
          textStyle={styles.heading}
        />
      }
      testID={testID}
    >
      <View style={styles.texts}>
        <Text type="body2" bold style={styles.subheading}>
          {subheading}
        </Text>
        <Text type="body2">{body}</Text>
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  topBar: { backgroundColor: palette.grey5 },
  heading: { marginLeft: spacing.m, color: palette.grey70 },
  texts: { paddingVertical: spacing.m, paddingHorizontal: spacing.sm },
  subheading: { marginBottom: spacing.s },
}));
