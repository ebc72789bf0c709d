import { usePodContext } from 'content/pod';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { decodeCorvUnicodeString } from 'helpers/text';
import { View } from 'react-native';
import { describeConnection, type Hub, HubIcon } from '../../../network/model';
import { IconWithStatus } from '../../../network/status';

/** Renders the hub's name and status. Without a hub, shows a default name from the content pod. */
export function HubHeading({ hub }: { hub?: Hub | null }) {
  const styles = useThemedStyles(createStyles);
  const { sub_heading } = usePodContext().helpers.getText();
  const status = hub?.connectionStatus ?? 'offline';

  return (
    <View style={styles.row}>
      <View
        accessible
        role="img"
        aria-label={describeConnection(status)}
        testID="wifi-settings-hub-status"
      >
        <IconWithStatus icon={HubIcon} status={status} />
      </View>
      <Text type="body1" isPII style={styles.name}>
        {decodeCorvUnicodeString(hub?.hubName) ?? sub_heading}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.l, marginBottom: spacing.m },
  name: { flexShrink: 1 },
}));
