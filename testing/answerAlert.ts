import { act } from '@testing-library/react-native';
import { shownAlerts } from 'platform/alert/memory';

/** Presses a button of the latest alert. */
export function answerAlert(text: string) {
  const button = shownAlerts.at(-1)?.buttons?.find((button) => button.text === text);
  if (!button) throw new Error(`No alert offers "${text}"`);
  act(() => button.onPress?.());
}
