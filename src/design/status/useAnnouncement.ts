import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Announces a text to a phone's screen reader when it appears or changes, unless the customer is on
 * another screen. Also give the text the role `alert`, because browsers announce only that.
 */
export function useAnnouncement(text?: string) {
  // Missing outside the navigation, where an error page fills the whole app.
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (text && navigation?.isFocused() !== false) AccessibilityInfo.announceForAccessibility(text);
  }, [navigation, text]);
}
