import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { Ref } from 'react';
import { View } from 'react-native';
import { textOnVideo } from './storyStyles';

type Props = {
  ref: Ref<View>;
  channelImageUrl?: string;
  channelName: string;
  accessibilityLabel: string;
};

export function ChannelHeaderItem({ channelImageUrl, channelName, ...view }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View {...view} accessible accessibilityRole="header" style={styles.item}>
      <CachedImage source={{ uri: channelImageUrl }} style={styles.logo} rounded />
      <Text type="heading3" bold numberOfLines={1} style={styles.name}>
        {channelName}
      </Text>
    </View>
  );
}

const createStyles = themed(({ shadows, spacing }) => ({
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  logo: { ...shadows.logo, width: 36, height: 36, borderRadius: 18 },
  name: { ...textOnVideo, flexShrink: 1 },
}));
