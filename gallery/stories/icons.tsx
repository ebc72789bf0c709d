import { IconStateNames, ThemedIcon, Trash } from 'design/icons';
import * as icons from 'design/icons/icons';
import { Text } from 'design/text';
import { palette } from 'design/theme';
import { View } from 'react-native';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;
const onGrey = { padding: 4, backgroundColor: palette.grey10 };

export const Drawings = () => (
  <View style={row}>
    {Object.entries(icons).map(([name, Icon]) => (
      <View key={name} style={{ alignItems: 'center' }}>
        <ThemedIcon Icon={Icon} size={24} />
        <Text type="caption">{name}</Text>
      </View>
    ))}
  </View>
);

export const States = () => (
  <View style={row}>
    {IconStateNames.map((state) => (
      <ThemedIcon key={state} Icon={Trash} size={24} state={state} viewStyle={onGrey} />
    ))}
  </View>
);

export const GradientsAndScale = () => (
  <View style={row}>
    <ThemedIcon Icon={Trash} size={48} gradient="bbPrimaryGradient" />
    <ThemedIcon Icon={Trash} size={48} gradient="orvoPrimaryGradient" isScalable />
  </View>
);
