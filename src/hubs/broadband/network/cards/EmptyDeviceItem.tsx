import { connectedDevices, deviceList } from 'config/copy/homeWifi/devices';
import { Button } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useConnectDevice } from '../opening';

type Props = { emptyListText?: string; containerStyle?: StyleProp<ViewStyle> };

/** Rendered in place of an empty device list. The button opens help on connecting a device. */
export function EmptyDeviceItem({
  emptyListText = connectedDevices.noDevices,
  containerStyle,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const connectDevice = useConnectDevice();

  return (
    <View style={[styles.item, containerStyle]} testID="empty-device-item">
      <IconText text={emptyListText} style={styles.notice} />
      <Button
        type="plain"
        text={deviceList.connectADevice}
        analyticsElement={elements.connectDevice}
        onPress={connectDevice}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  item: { gap: spacing.s },
  notice: { padding: spacing.m },
}));
