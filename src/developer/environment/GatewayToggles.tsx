import { KovaEnvironmentVariables } from 'config/settings';
import { useEnvironmentContext } from 'config/useEnvironmentContext';
import { getIsStubbedVantor } from 'core/gateway/stubs/stubGateway';
import { Toggle } from 'design/choices';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { noop } from 'helpers/values';
import { restart } from 'platform/restart';
import { View } from 'react-native';
import { framed } from './framed';

/** Selects the build's own gateway or the stub. */
export function GatewayToggles() {
  const styles = useThemedStyles(createStyles);
  const { Update } = useEnvironmentContext();
  const isStubbed = getIsStubbedVantor();

  const stub = () => {
    const value = KovaEnvironmentVariables.getValue('STUBBED_VANTOR_API_URL') ?? '';
    Update([{ key: 'VANTOR_API_URL', value }]);
  };

  const gateways = [
    // A restart removes all overrides.
    { name: 'Default Vantor', isOn: !isStubbed, choose: restart, testID: 'default-vantor-toggle' },
    { name: 'Stubbed Vantor', isOn: isStubbed, choose: stub, testID: 'stubbed-vantor-toggle' },
  ];

  return gateways.map(({ name, isOn, choose, testID }) => (
    <View key={name} style={styles.row}>
      <Text type="body1" style={styles.name}>
        {name}
      </Text>
      <View>
        <Toggle label={name} value={isOn} onValueChange={isOn ? noop : choose} testID={testID} />
      </View>
    </View>
  ));
}

const createStyles = themed((theme) => ({
  row: { ...framed(theme), flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
}));
