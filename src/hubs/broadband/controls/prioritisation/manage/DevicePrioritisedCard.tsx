import { Card } from 'design/cards';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { Device } from '../../../network/model';
import { IconWithStatus } from '../../../network/status';

export function DevicePrioritisedCard({ device }: { device: Device }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View>
      <Card noPadding testID="device-prioritised-tile">
        <View style={styles.row}>
          <View style={styles.picture} testID="prioritised-icon">
            <IconWithStatus
              icon={device.icon}
              status={device.isOnline ? 'prioritised-online' : 'offline'}
            />
          </View>
          <View style={styles.texts}>
            <Text type="body1" isPII>
              {device.displayName}
            </Text>
            <Text type="body2">{device.prioritisedMessage}</Text>
          </View>
        </View>
      </Card>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.m },
  picture: { width: '25%' },
  texts: { width: '75%', paddingRight: spacing.m },
}));
