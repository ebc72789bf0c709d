import { Text } from 'design/text';
import { showToast, ToastNotificationProvider } from 'design/toast';

const types = ['success', 'danger', 'warning', 'plain'] as const;

/** Press a type to see its toast. */
export const Types = () => (
  <ToastNotificationProvider>
    {types.map((type) => (
      <Text key={type} type="body1" onPress={() => showToast(`A ${type} toast`, { type })}>
        {type}
      </Text>
    ))}
  </ToastNotificationProvider>
);
