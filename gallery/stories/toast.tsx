import { Text } from 'design/text';
import { showToast, ToastNotificationProvider } from 'design/toast';
import { ToastBox, toastTypes } from 'design/toast/ToastBox';

/** Press a type to show its toast. */
export const Types = () => (
  <ToastNotificationProvider>
    {toastTypes.map((type) => (
      <Text key={type} type="body1" onPress={() => showToast(`A ${type} toast`, { type })}>
        {type}
      </Text>
    ))}
  </ToastNotificationProvider>
);

export const Looks = () =>
  toastTypes.map((type) => (
    <ToastBox key={type} type={type} text="Your device is paused until you wake it" isVisible />
  ));
