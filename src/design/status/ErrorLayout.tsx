import { errors } from 'config/copy/errors';
import { useAppSelector } from 'core/store';
import { noop } from 'helpers/values';
import { copyToClipboard } from 'platform/clipboard';
import { useState } from 'react';
import { StatusLayout, type StatusLayoutProps } from './StatusLayout';
import { useErrorReport } from './useErrorReport';

type Props = Omit<StatusLayoutProps, 'iconLongPress'> & {
  /** The failure to report. */
  error?: unknown;
  errorFromBoundary?: boolean;
};

/** Says that something went wrong. A long press of its icon reveals the customer's help ID. */
export function ErrorLayout({
  error,
  errorFromBoundary = false,
  title = errors.errorScreenTitle,
  bodyText = errors.errorScreenBody,
  buttonText = errors.errorScreenButton,
  testID = 'error-screen',
  ...status
}: Props) {
  const helpId = useAppSelector(({ auth }) => auth.tokens?.profile?.tracking_id);
  const [isRevealed, setIsRevealed] = useState(false);
  useErrorReport(error, errorFromBoundary);

  const toggleHelpId = () => {
    if (!helpId) return;
    setIsRevealed(!isRevealed);
    // A browser may refuse; the ID can still be read from the page.
    if (!isRevealed) copyToClipboard(helpId).catch(noop);
  };

  return (
    <StatusLayout
      {...status}
      title={title}
      bodyText={isRevealed && helpId ? helpId : bodyText}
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
