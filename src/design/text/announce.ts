import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Announces a message to a phone's screen reader. Browsers announce it by its role.
 *
 * By default, an iPhone stops reading a message as soon as the next one follows, or when it reads
 * the pressed button again.
 */
export function announce(message: string) {
  if (Platform.OS === 'web') return;
  const options = { queue: true, priority: 'high' } as const;
  AccessibilityInfo.announceForAccessibilityWithOptions(message, options);
}
