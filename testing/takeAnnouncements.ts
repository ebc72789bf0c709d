import { AccessibilityInfo } from 'react-native';

/** Returns the messages that screen readers have announced since the last call. */
export function takeAnnouncements() {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const messages = announce.mock.calls.map(([message]) => message);
  announce.mockClear();
  return messages;
}
