import { TickList } from 'content/pod';
import { View } from 'react-native';

/** The sections of the pod around it that editors have marked as ticks. */
export const Ticks = () => (
  <View>
    <TickList filter={({ key }) => key.includes('tick')} />
  </View>
);
