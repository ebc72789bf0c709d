import { errors } from 'config/copy/errors';
import { offerSignIn } from 'core/session/endedSession';
import { useEffect } from 'react';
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

  return (
    <StatusLayout
      {...status}
      title={title}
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
