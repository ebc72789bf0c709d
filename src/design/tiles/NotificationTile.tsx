import { Card } from 'design/cards';
import { Text } from 'design/text';
import { type GradientName, themed, useFontScale, useThemedStyles } from 'design/theme';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { SMALL_TILE_RESPONSIVE_FONT_SCALE } from './SmallTile';

type Props = {
  heading: string;
  body: string;
  iconComponent: ReactElement;
  onPressHandler: () => void;
  gradientStyle?: GradientName;
  analyticsElement?: string;
  testID?: string;
};

/** Renders a notification with an icon beside it. */
export function NotificationTile({
  heading,
  body,
  iconComponent,
  onPressHandler,
  gradientStyle = 'productPrimaryGradient',
  analyticsElement = 'notification-tile',
  testID = 'notification-tile',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const hasRoomForIcon = useFontScale() < SMALL_TILE_RESPONSIVE_FONT_SCALE;

  return (
    <Card
      noPadding
      gradientStyle={gradientStyle}
      onPress={onPressHandler}
      analyticsElement={analyticsElement}
      testID={`${testID}-card`}
    >
      <View style={styles.row}>
        {hasRoomForIcon && <View testID={`${testID}-icon-container`}>{iconComponent}</View>}
        <View style={styles.texts}>
          <Text type="body2" bold style={styles.text}>
            {heading}
          </Text>
          <Text type="body2" style={styles.text}>
            {body}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, marginTop: -spacing.s },
  text: { paddingTop: spacing.s },
}));
