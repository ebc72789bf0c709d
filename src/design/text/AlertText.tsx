import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, use, useEffect } from 'react';
import { announce } from './announce';
import { PlatformText } from './PlatformText';

/**
 * Announces a text to a phone's screen reader when it appears or changes, unless the customer is on
 * another screen. Browsers announce the role `alert` by themselves, and phones do not.
 */
export function AlertText(props: ComponentProps<typeof PlatformText>) {
  const text = props.children;
  // Missing outside the navigation, where an error page fills the whole app.
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (typeof text !== 'string' || navigation?.isFocused() === false) return;
    announce(text);
  }, [navigation, text]);

  return <PlatformText {...props} />;
}
