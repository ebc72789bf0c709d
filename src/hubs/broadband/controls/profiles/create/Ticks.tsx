import { TickList } from 'content/pod';
import { View } from 'react-native';

/** Renders the sections of the surrounding content pod whose key contains "tick". */
export const Ticks = () => (
  <View>
    <TickList filter={({ key }) => key.includes('tick')} />
  </View>
);
