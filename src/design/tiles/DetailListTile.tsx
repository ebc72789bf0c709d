import { Card, type CardProps } from 'design/cards';
import { type IconDrawing, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { type GradientName, themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { Divider } from './Divider';

type Props = Pick<CardProps, 'onPress' | 'analyticsElement' | 'accessibilityLabel' | 'testID'> & {
  title: string;
  ctaText: string;
  gradient?: GradientName;
  iconTextList?: readonly { icon: IconDrawing; text: string }[];
};

/** Renders the details of an offer as a list, with a call to action below. */
export function DetailListTile({ title, ctaText, gradient, iconTextList, ...card }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Card {...card} gradientStyle={gradient} border noPadding>
      <View style={styles.content}>
        <View style={styles.details}>
          <Text type="body1" style={styles.line}>
            {title}
          </Text>
          {iconTextList?.map(({ icon, text }) => (
            <View key={text} style={styles.row}>
              <ThemedIcon Icon={icon} size={24} viewStyle={styles.icon} />
              <Text type="body2" style={styles.text}>
                {text}
              </Text>
            </View>
          ))}
        </View>
        <Divider requires_full_width />
        <Text type="body1" style={[styles.line, styles.action]}>
          {ctaText}
        </Text>
      </View>
    </Card>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  content: { padding: spacing.m },
  details: { paddingBottom: spacing.m },
  line: { lineHeight: 22 },
  row: { flexDirection: 'row', paddingTop: spacing.m },
  icon: { paddingRight: spacing.m },
  text: { flex: 1 },
  action: { color: colors.iconPrimary, paddingTop: spacing.m },
}));
