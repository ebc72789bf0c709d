import { NavigationContext } from '@react-navigation/native';
import { errors } from 'config/copy/errors';
import { offerSignIn } from 'core/session/endedSession';
import { use, useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { StatusLayout, type StatusLayoutProps } from './StatusLayout';
import { useErrorReport } from './useErrorReport';
import { useHelpId } from './useHelpId';

type Props = Omit<StatusLayoutProps, 'iconLongPress'> & {
  /** The error to report. */
  error?: unknown;
  errorFromBoundary?: boolean;
};

/** Renders an error page. A long press on the icon reveals the customer's help ID. */
export function ErrorLayout({
  error,
  errorFromBoundary = false,
  title = errors.errorScreenTitle,
  bodyText = errors.errorScreenBody,
  buttonText = errors.errorScreenButton,
  testID = 'error-screen',
  ...status
}: Props) {
  const { revealedHelpId, toggleHelpId } = useHelpId();
  useErrorReport(error, errorFromBoundary);
  useEffect(() => void offerSignIn(), []);
  // Missing outside the navigation, where an error page fills the whole app.
  const navigation = use(NavigationContext);
  useEffect(() => {
    // A screen can also fail while the customer is on another one.
    if (navigation?.isFocused() !== false) AccessibilityInfo.announceForAccessibility(title);
  }, [navigation, title]);

  return (
    <StatusLayout
      {...status}
      title={title}
      // Browsers ignore `announceForAccessibility`, but announce new content that has this role.
      titleRole="alert"
      bodyText={revealedHelpId ?? bodyText}
      buttonText={buttonText}
      testID={testID}
      iconLongPress={{
        onIconLongPress: toggleHelpId,
        accessibilityLabel: errors.iconLongPressA11yLabel,
        accessibilityHint: errors.iconLongPressA11yHint,
      }}
    />
  );
}
